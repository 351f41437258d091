/*
 * Plays the small cues of Studio and judges them by what comes out of the mixer. Hear pulls
 * samples and so moves the music on, while Sounds.Update passes time without anyone listening.
 * Status, Time and section events are then compared with the lengths written in the cues, and Tone
 * tells by its pitch which cue is sounding. Most steps build on the time that has passed before
 * them.
 */
using Engine;

namespace Tests;

public class SoundTests
{
    [Fact]
    public void The_same_run_sounds_the_same_however_it_is_pulled()
    {
        float[] Run(int atOnce)
        {
            var studio = new Studio();
            studio.Play("music", "low");
            studio.Play("effects", "ping");
            return studio.Hear(1.5, atOnce);
        }
        // The run has to be audible first, or equal silences would pass the comparisons below.
        var sound = Run(480);
        Assert.True(Studio.Loudness(sound) > 0.05);
        Assert.Equal(sound, Run(480));
        Assert.Equal(sound, Run(7));
        Assert.Equal(sound, Run(4096));
    }

    [Fact]
    public void A_tune_goes_round_without_a_seam()
    {
        var studio = new Studio();
        studio.Play("music", "steady");
        // Leaves out the start of the first note, which would count as a quiet part.
        studio.Hear(0.5);
        // the tune leads back after 2, 4 and 6 seconds
        var sound = studio.Hear(6);
        // Each part holds 960 frames of two channels. A gap at a loop would make one part quiet,
        // and doubled notes would make one loud.
        var loudness = sound.Chunk(2 * 960).Select(part => Studio.Loudness(part)).ToList();
        Assert.InRange(loudness.Min(), loudness.Average() * 0.5, 1);
        Assert.InRange(loudness.Max(), 0, loudness.Average() * 1.5);
        // Left and right alternate, so two back is the same channel one frame earlier. A larger
        // jump would be heard as a click.
        for (var i = 2; i < sound.Length; i++) Assert.InRange(Math.Abs(sound[i] - sound[i - 2]), 0, 0.02);
    }

    [Fact]
    public void Time_counts_on_through_loops_and_a_later_play_may_begin_there()
    {
        var studio = new Studio();
        var sections = new List<string>();
        studio.Sounds.SectionStarted += sections.Add;
        var player = studio.Play("music", "low");
        for (var half = 0; half < 17; half++) studio.Hear(0.5);
        Assert.InRange(player.Time, 8490, 8510);
        // The intro lasts one second, A and B two each: A starts at 1 and 5 seconds, B at 3 and 7.
        // After 8.5 seconds the third A is still to come, and the intro isn't reported.
        Assert.Equal(["A", "B", "A", "B"], sections);

        var resumed = studio.Play("music", "low", from: player.Time);
        // 8.5 seconds is 1.5 into B, where the note of the first bar is only held. It must sound
        // although its start was skipped.
        Assert.True(Studio.Tone(studio.Hear(0.1), 220) > 0.1);
        Assert.InRange(resumed.Time, 8590, 8610);

        // This cue is A alone and doesn't loop, so it ends at 2 seconds: 1.8 is still within it,
        // 2.3 is past it.
        var ending = studio.Play("music", "ends", from: 1500);
        studio.Hear(0.3);
        Assert.Equal(SoundStatus.Playing, ending.Status);
        studio.Hear(0.5);
        Assert.Equal(SoundStatus.Ended, ending.Status);
    }

    [Fact]
    public void Time_passes_where_nobody_listens()
    {
        var studio = new Studio();
        var sections = new List<string>();
        studio.Sounds.SectionStarted += sections.Add;
        var music = studio.Play("music", "low");
        var stopped = studio.Play("music", "low");
        var voice = studio.Play("voices", "hello");
        // 255 steps of a thirtieth make 8.5 seconds, and nothing pulls any sound meanwhile.
        for (var frame = 0; frame < 255; frame++) studio.Sounds.Update(1 / 30.0);
        stopped.Stop();
        Assert.Equal((SoundStatus.Playing, SoundStatus.Ended), (music.Status, voice.Status));
        Assert.InRange(music.Time, 8450, 8510);
        // Two players run the same tune, and each reports its own sections.
        Assert.Equal(["A", "A", "B", "B", "A", "A", "B", "B"], sections);
    }

    [Fact]
    public void An_effect_that_many_ask_for_at_once_sounds_once_and_leaves_room_for_the_music()
    {
        var (alone, crowd) = (new Studio(), new Studio());
        alone.Play("effects", "beep");
        for (var asked = 0; asked < 200; asked++) crowd.Play("effects", "beep");
        alone.Play("music", "low");
        crowd.Play("music", "low");
        // Equal to the last sample: 200 requests may neither be louder than one nor push the music
        // out.
        Assert.Equal(alone.Hear(0.2), crowd.Hear(0.2));

        // one that is stopped and begun anew isn't lost with its twin
        crowd.Play("voices", "hello").Stop();
        var again = crowd.Play("voices", "hello");
        crowd.Hear(0.3);
        Assert.Equal(SoundStatus.Playing, again.Status);
    }

    [Fact]
    public void Volumes_stops_and_pauses_reach_only_their_own()
    {
        var studio = new Studio();
        var music = studio.Play("music", "low");
        var effect = studio.Play("effects", "beep");
        var both = studio.Hear(0.2);
        // The music is an a3 at 220 hertz, the effect an a6 at 1760, so each can be measured
        // within the mix.
        var (low, high) = (Studio.Tone(both, 220), Studio.Tone(both, 1760));
        Assert.True(low > 0.1 && high > 0.1);

        studio.Sounds.SetVolume(0, 0.5f);
        // No category has this number; the call must neither throw nor change anything.
        studio.Sounds.SetVolume(77, 0.5f);
        // Gives the new volume time to settle, so that the next stretch is measured at a steady
        // level.
        studio.Hear(0.1);
        var quieter = studio.Hear(0.1);
        Assert.InRange(Studio.Tone(quieter, 220) / low, 0.45, 0.55);
        Assert.InRange(Studio.Tone(quieter, 1760) / high, 0.9, 1.1);

        music.Pause(true);
        studio.Hear(0.1);
        var time = music.Time;
        Assert.True(Studio.Tone(studio.Hear(0.2), 220) < 0.001);
        // A paused sound still counts as playing, but its time stands still.
        Assert.Equal((SoundStatus.Playing, time), (music.Status, music.Time));
        music.Pause(false);

        effect.Stop();
        // Longer than the effect's release of 0.05 seconds, so nothing of it is left in the next
        // stretch.
        studio.Hear(0.1);
        var resumed = studio.Hear(0.1);
        Assert.True(Studio.Tone(resumed, 220) > 0.04);
        Assert.True(Studio.Tone(resumed, 1760) < 0.001);
        Assert.Equal(SoundStatus.Stopped, effect.Status);
    }

    [Fact]
    public void What_is_not_there_fails_plainly()
    {
        var studio = new Studio();
        Assert.Equal(SoundStatus.Failed, studio.Play("music", "nothing").Status);
        Assert.Equal(SoundStatus.Failed, studio.Play("nowhere", "low").Status);
        Assert.Equal(0, Studio.Loudness(studio.Hear(0.1)));
        Assert.Null(studio.Sounds.FindSheet("music")!.Find("nothing"));

        var player = studio.Play("music", "low");
        // What already sounds plays on without its sheet, but a new Play looks the sheet up again
        // and fails.
        studio.Sounds.RemoveSheet("music");
        Assert.True(Studio.Loudness(studio.Hear(0.2)) > 0.05);
        player.Play();
        Assert.Equal(SoundStatus.Failed, player.Status);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        var studio = new Studio();
        studio.Play("music", "low");
        var buffer = new float[960];
        // Warms up the mixer, so that what it sets up once isn't counted later.
        for (var i = 0; i < 100; i++) studio.Sounds.Mixer.Fill(buffer);
        studio.Play("effects", "ping");
        studio.Play("voices", "hello");
        // the runtime itself may allocate a little while it still compiles
        Assert.Contains(0, Enumerable.Range(0, 10).Select(_ => Allocated()));

        long Allocated()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 300; i++) studio.Sounds.Mixer.Fill(buffer);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    /// <summary>
    /// Serves as the file name of sheets whose text the tests supply themselves, so that tone.ogg
    /// is looked for in this folder.
    /// </summary>
    static string BesideTheTone => Path.Combine(Studio.Root, "tests/engine/sound/recorded.sheet");

    class Live : ISoundOutput
    {
        public bool IsLive => true;
        /// <summary>
        /// Does nothing, so the sound moves on only when the test pulls it.
        /// </summary>
        public void Advance(double seconds) { }
    }

    [Fact]
    public void Recordings_that_are_read_aside_start_as_soon_as_they_are_ready()
    {
        var studio = new Studio();
        studio.Sounds.Output = new Live();
        studio.Add("later", BesideTheTone, "category effect\nrecording long tone.ogg\n");
        var player = studio.Play("later", "long");
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Assert.True(player.Status is SoundStatus.Preparing or SoundStatus.Playing);
            // Passes no time, but lets the player notice that its recording is ready.
            studio.Sounds.Update(0);
            return player.Status == SoundStatus.Playing;
        }, 120_000));
        Assert.True(Studio.Tone(studio.Hear(0.2), 440) > 0.1);
    }

    /// <summary>
    /// A scene as it is played: music, an effect over it, a voice, then the next piece. The file that is kept tells all of it.
    /// </summary>
    [Fact]
    public void A_tape_keeps_what_would_have_been_heard()
    {
        var path = Path.Combine(Path.GetTempPath(), $"kodama-{Guid.NewGuid():n}.wav");
        var studio = new Studio();
        // The tape has to be closed before the file is read, hence the block.
        using (var tape = new SoundTape(studio.Sounds.Mixer, path))
        {
            studio.Sounds.Output = tape;
            var music = studio.Play("music", "low");
            studio.Sounds.Update(1);
            studio.Play("effects", "beep");
            studio.Sounds.Update(1);
            studio.Play("voices", "hello");
            studio.Sounds.Update(1);
            music.Stop();
            studio.Play("music", "high");
            studio.Sounds.Update(1);
        }
        var (sound, rate) = WavFile.Read(path);
        File.Delete(path);
        Assert.Equal((4 * Mixer.Rate * 2, Mixer.Rate), (sound.Length, rate));

        // the tones of music, effect, voice and next piece in each half second
        string Heard(int half)
        {
            // Two channels make Mixer.Rate values half a second.
            var part = sound[(half * Mixer.Rate)..((half + 1) * Mixer.Rate)];
            return string.Concat("mevn".Zip([220, 1760, 880, 440], (letter, hertz) =>
                Studio.Tone(part, hertz) > 0.03 ? $"{letter}" : ""));
        }
        // The stopped music fades over its release of 0.5 seconds, so the seventh half second
        // holds both it and the next piece.
        Assert.Equal(["m", "m", "me", "me", "mv", "mv", "mn", "n"], Enumerable.Range(0, 8).Select(Heard));
    }

    [Fact]
    public void Recordings_play_once_or_for_ever()
    {
        var studio = new Studio();
        studio.Add("recorded", BesideTheTone, "category effect\nrecording once tone.ogg\nrecording round tone.ogg loop\n");
        var once = studio.Play("recorded", "once");
        Assert.InRange(Studio.Tone(studio.Hear(0.4), 440), 0.4, 0.6);
        studio.Hear(0.2);
        // After 0.6 seconds the recording is over; the looped one below still plays after a full
        // second.
        Assert.Equal(SoundStatus.Ended, once.Status);

        var round = studio.Play("recorded", "round", from: 300);
        Assert.InRange(Studio.Tone(studio.Hear(1), 440), 0.2, 0.6);
        Assert.Equal(SoundStatus.Playing, round.Status);
    }

    /// <summary>Music must move on where nothing can be heard, or whatever waits for its end would wait for ever.</summary>
    [Fact]
    public void A_machine_without_a_card_plays_on()
    {
        var studio = new Studio();
        var player = studio.Play("effects", "ping");
        using (new SoundDevice(studio.Sounds.Mixer)) Assert.True(SpinWait.SpinUntil(() => player.Status == SoundStatus.Ended, 120_000));
        // Taken once the device is closed. The other device then plays for a twentieth of a
        // second, in which this count must not move.
        var frames = studio.Sounds.Mixer.Frames;
        // a device that is closed stands still while another one plays
        var other = new Studio().Sounds.Mixer;
        using (new SoundDevice(other)) Assert.True(SpinWait.SpinUntil(() => other.Frames > Mixer.Rate / 20, 120_000));
        Assert.Equal(frames, studio.Sounds.Mixer.Frames);
    }
}
