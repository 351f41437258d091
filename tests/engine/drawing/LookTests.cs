/*
 * Checks what materials make of a picture by reading single pixels from the middle of the screen.
 * The constructor lays a tinted image over a dark ground of the same size, so the ground's 101010
 * means that the look has left the picture out. Tests give the image a material, change its
 * numbers or textures and call Seen, which draws afresh. The last two tests look behind the
 * drawing, at how looks are prepared and at the scale of tiles.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public sealed class LookTests
{
    readonly TestWorld test = new();
    readonly Image image;

    public LookTests()
    {
        var ground = test.Canvas.AddChild("Ground");
        ground.Area!.Size = new Vector2(100);
        ground.Add<Image>().Color = Color.Parse("#101010");
        var node = test.Canvas.AddChild("Picture");
        node.Area!.Size = new Vector2(100);
        image = node.Add<Image>();
        image.Sprite = new Sprite(Plain(new SKColor(0xa0, 0x60, 0x20)));
        // The tint halves blue, so the plain picture a06020 comes out as a06010.
        image.Color = Color.Parse("#ffff80");
    }

    /// <summary>
    /// Gives one colour, or two halves that meet in the middle, at 20 of 40.
    /// </summary>
    static Texture Plain(SKColor left, SKColor? right = null)
    {
        using var bitmap = new SKBitmap(40, 40);
        bitmap.Erase(left);
        if (right is { } other) bitmap.Erase(other, new SKRectI(20, 0, 40, 40));
        return Texture.Of("plain", SKImage.FromBitmap(bitmap));
    }

    string Seen(int x = 0)
    {
        test.World.Step(0);
        using var shot = test.Shot();
        // The colour is written as #aarrggbb; cutting three characters leaves the six digits of
        // red, green and blue.
        return shot.GetPixel(375 + x, 667).ToString()[3..];
    }

    /// <summary>The image's own colour takes half of the blue from whatever comes out.</summary>
    [Theory]
    [InlineData("Custom/UGUIMixTexture", "a06010")]
    [InlineData("Custom/UGUIMixTexture", "ffc020", "_GlowRatio", 2)]
    [InlineData("Custom/SpriteMixTextureMonoColor", "6c6c36")]
    [InlineData("ZadizivaRozod/Sprite/FillColorForMixTexture", "ffff80")]
    [InlineData("ZadizivaRozod/Sprite/Additive", "b07020")]
    [InlineData("Dissolve", "101010", "_Disp", 0)]
    [InlineData("Dissolve", "a06010", "_Disp", 1)]
    [InlineData("Board", "101010", "_Disp", 0)]
    [InlineData("Board", "a06010", "_Disp", 1)]
    [InlineData("Bar", "101010", "_Disp", 0.4f)]
    [InlineData("Bar", "a06010", "_Disp", 0.6f)]
    public void A_look_shows_a_picture_as(string look, string expected, string? name = null, float value = 0)
    {
        // The numbers can be worked out: the additive look adds a06010 to the ground's 101010 and
        // gives b07020, a glow of 2 doubles a06020 with red held at ff, and the single-colour one
        // turns it into the grey 6c before blue is halved.
        var material = image.Material = new Material(Look.Find(look)!);
        if (name != null) material.SetNumber(name, value);

        // the first picture is mixed on the way, later ones are ready
        for (var i = 0; i < 3; i++)
            foreach (var (seen, wanted) in Seen().Chunk(2).Zip(expected.Chunk(2)))
                Assert.InRange(Convert.ToInt32(new string(seen), 16), Convert.ToInt32(new string(wanted), 16) - 2,
                    Convert.ToInt32(new string(wanted), 16) + 2);
    }

    [Fact]
    public void A_material_changes_while_it_is_shown_and_hands_its_pictures_to_the_next_look()
    {
        // Without the tint the picture shows its own a06020.
        image.Color = Color.White;
        var material = image.Material = new Material(Look.Find("Mix")!);
        material.SetTexture("_MaskTex", Plain(SKColors.White, SKColors.Transparent));
        Assert.Equal(("a06020", "101010"), (Seen(-20), Seen(20)));
        // Asked again because the second reading may take a prepared picture instead of mixing
        // one.
        Assert.Equal(("a06020", "101010"), (Seen(-20), Seen(20)));

        // the mask shifted by half of its width, and again from its left
        material.SetOffset("_MaskTex", new Vector2(0.5f, 0));
        // The image is 100 wide, so -20 lies at 0.3 of the mask and 20 at 0.7. Shifted by 0.5 they
        // read 0.8, which is clear, and 1.2, which wraps round to 0.2 and is white.
        Assert.Equal(("101010", "a06020"), (Seen(-20), Seen(20)));

        // The new material takes over the mask with its shift, so the left stays cut out, while
        // the right shows the image's own white.
        image.Material = new Material(Look.Find("Fill")!, material);
        Assert.Equal(("101010", "ffffff"), (Seen(-20), Seen(20)));
        Assert.Null(Look.Find("Custom/Unheard"));
    }

    [Fact]
    public void A_card_joins_ground_figure_frame_and_shape()
    {
        image.Color = Color.White;
        var material = image.Material = new Material(Look.Find("Card")!);
        // seen from its left half on, at half of its size: only its green part
        material.SetTexture("_CharaTex", Plain(SKColors.Transparent, SKColors.Lime));
        material.SetTiling("_CharaTex", new Vector2(0.5f));
        // The card's 0.3 and 0.7 now read the figure at 0.3 * 0.5 + 0.25 = 0.4, which is clear,
        // and at 0.6, which is green.
        material.SetOffset("_CharaTex", new Vector2(0.25f, 0));
        material.SetTexture("_FrameTex", Plain(SKColors.Transparent));
        material.SetTexture("_AlphaTex", Plain(SKColors.White));

        Assert.Equal(("a06020", "00ff00"), (Seen(-20), Seen(20)));
        // The shape cuts the whole card, figure included, so its clear half shows the ground.
        material.SetTexture("_AlphaTex", Plain(SKColors.White, SKColors.Transparent));
        Assert.Equal(("a06020", "101010"), (Seen(-20), Seen(20)));
    }

    [Fact]
    public void A_look_gets_ready_before_it_is_shown_and_leaves_no_trace()
    {
        var made = 0;
        var noise = new Texture("noise", new Vector2(40), _ =>
        {
            made++;
            return SKImage.Create(new SKImageInfo(40, 40));
        });
        var material = new Material(Look.Find("Dissolve")!);
        material.SetTexture("_Noise", noise);
        test.World.Show = static () => { };
        // No image here uses this material, so a noise drawn once can only come from getting it
        // ready.
        test.World.ExpectLook(material);
        using var shot = test.Shot();
        // The corner lies outside both centred images; a colour there would be a trace of the
        // preparation.
        Assert.Equal((1, SKColor.Empty), (made, shot.GetPixel(0, 0)));
    }

    /// <summary>15 units are 10.5 pixels here.</summary>
    [Fact]
    public void Only_a_picture_that_repeats_is_stretched_to_whole_pixels()
    {
        var sheets = new Sheets(0.7f);
        var picture = new Texture("mixed in first", new Vector2(15), static _ => SKImage.Create(new SKImageInfo(11, 11)));
        Assert.Equal(0.7f, sheets.FindTile(picture, repeats: false).Scale.X);
        // Asked for as a repeating picture, the same texture must not get the tile made just
        // before. Its scale has to fit a whole width: 11 pixels, for example, would give 11 / 15 =
        // 0.733 instead of 0.7.
        var tile = sheets.FindTile(picture);
        Assert.Equal(tile.Sheet.Width, tile.Scale.X * 15, tolerance: 0.001f);
    }
}
