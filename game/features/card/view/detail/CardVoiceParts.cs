/*
 * Plays a card's voice line on a tap, after its sound file has been looked up and, if needed,
 * downloaded. SetView stores the card id that the sheet and cue names are built from, so it must
 * run before OnStarted begins the lookup. Taps are ignored until that coroutine has finished, and
 * OnDestroyed stops the voices and unloads the sheet.
 */
using System.Collections;
using Duzoru.Model.Card;
using Engine;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.CardDetail;

/// <summary>Lets the member on a card speak. Her line is fetched while the card is looked at; until then a tap does nothing.</summary>
public sealed class CardVoiceParts : Component
{
    int cardMstId;
    ResourceFileMstModel? voiceResourceFileMstModel;
    bool isLoadVoiceResourceFinished;

    /// <summary>
    /// The id is padded to six digits: 1234 gives the sheet card/card_001234 and the cue
    /// card_001234_001.
    /// </summary>
    string Sheet => $"card/card_{cardMstId:D6}";
    string Cue => $"card_{cardMstId:D6}_001";

    public void SetView(CardModel card, bool isWanted)
    {
        cardMstId = card.CardMstId;
        Node.Active = isWanted && card.VoiceCount > 0;
    }

    public void OnClickVoice()
    {
        if (!isLoadVoiceResourceFinished || voiceResourceFileMstModel is not { } file) return;
        // Loading counts as finished even after errors, which are only logged, so whether the file
        // still requires a download is asked again here.
        if (ResourceFileManager.Instance.IsRequireDownload(file) || SoundManager.Instance is not { } sounds) return;
        sounds.LoadCueSheet(Sheet, isStreamingFiles: false);
        sounds.Play(Sheet, Cue);
    }

    protected override void OnStarted() => Run(LoadResourceFile());

    protected override void OnDestroyed()
    {
        // An id of 0 means that no card was set, so there is no sheet to unload.
        if (cardMstId == 0 || SoundManager.Instance is not { } sounds) return;
        sounds.StopVoiceAll();
        sounds.UnloadCueSheet(Sheet);
    }

    IEnumerator LoadResourceFile()
    {
        IReadOnlyList<ResourceFileMstModel> outdated = [];
        var files = ResourceFileMstModelRepository.Instance.GetByResourceNames([SoundFiles.SheetOf(Sheet)]);
        voiceResourceFileMstModel = files.FirstOrDefault();
        yield return ResourceFileManager.Instance.FilterByRequireDownload(files, null, found => outdated = found);
        yield return ResourceFileManager.Instance.Load(outdated, null, static errors =>
        {
            foreach (var error in errors) Log.Warning(error);
        });
        isLoadVoiceResourceFinished = true;
    }
}
