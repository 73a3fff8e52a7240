/*
 * Checks when labels are turned into pictures, what those pictures hold and how long they are
 * kept. Most tests write labels under the shared root, let the host run frames, and then look at
 * the picture that a text holds, the count in TextWork.Pictures or the vertices in Painter.Frame.
 * Host.Step runs one frame and so shows states in which pictures may still be pending, while
 * Host.Settle is called where the finished result is wanted. Vertices come four to a quad, with 0
 * and 2 as opposite corners.
 */
using SkiaSharp;

namespace Tessaroon.Engine.Tests;

public class TextPictureTests : TextTest
{
    [Fact]
    public void A_recoloured_label_keeps_its_outline()
    {
        var text = Write(new() { Value = "Farm", Style = Outlined });
        Host.Settle();
        text.Colour = new(1, 0, 0);
        Host.Settle();

        // Renders again from the layout, ink and window that the picture holds, to get pixels that
        // can be decoded. Both the red and the outline colour must be in them while the vertices
        // stay opaque white, so the colour lies in the picture and not in a tint.
        var (sprite, _) = TextRenderer.Render(text.Picture!.Layout, text.Picture.Ink, text.Picture.Window);
        using var picture = SKBitmap.Decode(sprite!.EncodePng());
        Assert.Contains(SKColors.Red, picture.Pixels);
        Assert.Contains(SKColor.Parse("#2B1A30"), picture.Pixels);
        Assert.All(Painter.Frame.Vertices, vertex => Assert.Equal(uint.MaxValue, vertex.Colour));
    }

    [Fact]
    public void A_prepared_text_is_rendered_while_hidden_and_shows_that_picture_later()
    {
        var text = Write(new() { Value = "Farm", Style = Outlined });
        text.Prepare();
        text.SceneObject.Active = false;
        Host.Settle();
        // The hidden text holds no picture, yet the prepared one is in the cache. Once shown, the
        // text is its only user and the count stays 1, so nothing was made twice.
        Assert.Null(text.Picture);
        Assert.Equal(1, TextWork.Pictures.Count);

        text.SceneObject.Active = true;
        Host.Settle();
        Assert.Equal(1, text.Picture!.Users);
        Assert.Equal(1, TextWork.Pictures.Count);
    }

    [Fact]
    public void Frames_that_nobody_sees_render_nothing_and_the_next_seen_one_has_the_last_value()
    {
        var text = Write(new() { Value = "0" });
        Host.Settle();
        for (var second = 1; second <= 50; second++)
        {
            text.Value = $"{second}";
            Host.Step(paints: false);
        }

        Host.Settle();
        // The two pictures are those of "0" and "50"; the values between them were set only in
        // frames that did not paint.
        Assert.Equal(("50", 2), (text.Picture!.Layout.Text.Shown, TextWork.Pictures.Count));
    }

    [Fact]
    public void Capitals_stand_in_the_middle_of_the_rectangle()
    {
        Write(new() { Value = "HEH", FontSize = 100 });
        Host.Settle();

        var middle = (Painter.Frame.Vertices[0].Position + Painter.Frame.Vertices[2].Position) / 2;
        Assert.InRange(middle.Length(), 0, 1.5f);
    }

    [Fact]
    public void Own_settings_hold_in_any_order_and_a_copy_still_follows_another_style()
    {
        var body = new TextStyle { Size = 30, Colour = Colour.Black };
        Assert.Equal(Colour.White, new Text { Colour = Colour.White, Style = body }.Colour);
        Assert.Equal(Colour.White, new Text { Style = body, Colour = Colour.White }.Colour);

        var copy = Write(new() { Style = body, FontSize = 50 }).SceneObject.Copy().Get<Text>()!;
        Assert.Equal((Colour.Black, 50), (copy.Colour, copy.FontSize));
        copy.Style = Outlined;
        // The size of 50 was set on the text itself and outlives the new style's 48, whereas the
        // black came from the old style and gives way to white.
        Assert.Equal((Colour.White, 50), (copy.Colour, copy.FontSize));
    }

    [Fact]
    public void Fading_and_moving_neither_render_nor_allocate()
    {
        var text = Write(new() { Value = "Farm", Style = Outlined });
        Host.Settle();
        var picture = text.Picture;

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 1; frame <= 10; frame++)
        {
            text.Value = "Farm";
            text.Colour = Colour.White.WithAlpha(0.5f / frame);
            text.Transform.LocalPosition = new(frame * 0.3f);
            Host.Step();
        }

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.Same(picture, text.Picture);
        // The last frame fades to 0.5 / 10 = 0.05, and 0.05 * 255 = 12.75 rounds to 13 in the top
        // byte: the fade travels in the vertices, not in a new picture.
        Assert.Equal(13u, Painter.Frame.Vertices[0].Colour >> 24);
    }

    [Fact]
    public void Texts_keep_their_old_pictures_until_the_last_value_arrives()
    {
        var texts = Enumerable.Range(0, 200).Select(i => Write(new() { Value = $"{i}" })).ToList();
        Host.Settle();

        for (var round = 0; round < 5; round++)
        {
            for (var i = 0; i < texts.Count; i++) texts[i].Value = $"农 {round} {i}";
            Host.Step();
            // Four vertices per text mean that no label goes blank in the single frame after its
            // value changed.
            Assert.Equal(4 * texts.Count, Painter.Frame.Vertices.Count);
        }

        Host.Settle();
        Assert.All(texts, text => Assert.Equal(text.Value, text.Picture!.Layout.Text.Shown));
    }

    [Fact]
    public void Equal_texts_share_a_picture_and_unused_ones_leave_the_atlas()
    {
        var (first, second) = (Write(new() { Value = "Same" }), Write(new() { Value = "Same" }, width: 400));
        Host.Settle();
        Assert.Same(first.Picture, second.Picture);
        var shared = first.Picture!.Sprite!;

        second.SceneObject.DestroyNow();
        for (var round = 0; round < 6; round++)
        {
            var passing = Enumerable.Range(0, 300).Select(i => Write(new() { Value = $"{round}.{i}" })).ToList();

            // Some go while their pictures are still being made.
            if (round % 2 == 0) Host.Step();
            else Host.Settle();
            passing.ForEach(text => text.SceneObject.DestroyNow());
        }
        Host.Settle();

        Assert.False(shared.IsDisposed);
        // The passing texts are gone, so at most MostIdle unused pictures may be left, plus the
        // one that the first text still shows.
        Assert.InRange(TextWork.Pictures.Count, 1, TextPictures.MostIdle + 1);
        Assert.InRange(Atlas.Pages[0].Count, 1, TextWork.Pictures.Count);
    }

    [Fact]
    public void A_text_is_rendered_for_real_pixels_at_the_scale_that_it_rests_at()
    {
        Display.PixelsPerUnit = 0.5f;
        var text = Write(new() { Value = "Farm" });
        for (var scale = 0.75f; scale < 2; scale += 0.1f)
        {
            Root.Transform.Scale = new(scale);
            Host.Step();
            // While the scale changes in each frame there may be no picture yet, but if there is
            // one its density must be 0.5. Only at rest does it become pixels per unit times
            // scale: 0.5 * 2 = 1, later 0.75 * 2 = 1.5.
            Assert.Equal(0.5f, text.Picture?.Ink.Density ?? 0.5f);
        }

        Root.Transform.Scale = new(2);
        Host.Step();
        Host.Settle();
        Assert.Equal(1, text.Picture!.Ink.Density);

        Display.PixelsPerUnit = 0.75f;
        Host.Settle();
        Assert.Equal(1.5f, text.Picture!.Ink.Density);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void Characters_and_inline_pictures_appear_one_by_one_in_their_final_places(int visible, int quads)
    {
        var gem = Sprite.FromPixels("gem", 1, 1, [255, 255, 255, 255]);
        Markup.Pictures = name => name == "icons/Gem" ? gem : null;
        var text = Write(new() { Value = "<b>HH</b><sprite=icons/Gem><sprite=lost>HHHH", VisibleCharacters = visible });
        Host.Settle();

        Assert.Equal(4 * quads, Painter.Frame.Vertices.Count);
        // Staying left of 0 shows that places come from the whole centred text; the visible part
        // laid out alone would straddle the middle.
        Assert.All(Painter.Frame.Vertices, vertex => Assert.InRange(vertex.Position.X, -text.PreferredWidth / 2 - 2, 0));
    }

    [Fact]
    public void Of_a_very_long_text_only_the_part_around_the_screen_is_rendered()
    {
        var value = string.Join('\n', Enumerable.Range(0, 3000));
        var text = Write(new() { Value = value, Alignment = Alignment.Top, Overflow = TextOverflow.Spill });
        foreach (var y in (float[])[1000, 80_000])
        {
            text.Transform.LocalPosition = new(0, y);
            Host.Settle();

            var (bottom, top) = (Painter.Frame.Vertices[0].Position.Y, Painter.Frame.Vertices[2].Position.Y);
            // The quad must cover the heights from -960 to 960 and still stay below 4000, far less
            // than 3000 lines take.
            Assert.True(bottom < -960 && top > 960 && top - bottom < 4000, $"{bottom} to {top}");
        }
    }
}
