namespace Tessaroon.Engine.Tests;

public sealed class AtlasTests : DrawingTest
{
    [Fact]
    public void Pictures_plain_colours_and_all_looks_share_one_batch()
    {
        foreach (var look in (string[])["Normal", "Grey", "GreyTinted", "White", "Fill #F00 0.5", "Bright 1.47", "Additive"])
        {
            Put(sprite: Picture()).Material = Material.Parse(look);
            Put();
        }

        Host.Step();
        Assert.Equal(14 * 4, Assert.Single(Painter.Frame.Batches.ToArray()).VertexCount);
    }

    [Fact]
    public void What_is_off_the_screen_takes_neither_vertices_nor_a_place()
    {
        Put(area: new(541, 0, 100, 100), sprite: Picture());
        Put(area: new(0, 950, 100, 100), sprite: Picture());
        Host.Step();
        Assert.Equal((1, 1), (Quads.Length, Atlas.Pages[0].Count));
    }

    [Fact]
    public void A_large_picture_takes_a_quarter_of_the_room_in_a_small_window_and_is_whole_again_when_the_window_grows()
    {
        Display.PixelsPerUnit = 0.5f;
        Put(sprite: Sprite.FromEncoded("Barn", Picture(400, 300).EncodePng(), density: 2));
        Host.Settle();
        Assert.Equal(new(200, 150), RoomTaken());

        // It never blinks meanwhile.
        Display.PixelsPerUnit = 1;
        Host.StepUntil(() => RoomTaken() == new Vector2(400, 300));
        Host.Step();
        Assert.Equal(1, Atlas.Pages[0].Count);

        Vector2 RoomTaken() => Around(Assert.Single(Quads).Select(vertex => vertex.Uv * Atlas.PageSide)).Size;
    }

    [Fact]
    public void A_window_that_grows_gets_its_whole_pictures_a_few_in_each_frame()
    {
        Display.PixelsPerUnit = 0.5f;
        var file = Picture(300, 300).EncodePng();
        for (var i = 0; i < 5; i++) Put(sprite: Sprite.FromEncoded($"Picture {i}", file, density: 2));
        Host.Settle();

        using var store = new SlowStore();
        Display.PixelsPerUnit = 1;
        Host.Step();
        Thread.Sleep(500);
        Host.Step();
        Assert.Equal(1, store.Writes);
        Host.StepUntil(() => store.Writes == 5);
    }

    [Fact]
    public void A_view_that_has_just_appeared_is_shown_when_it_is_whole_or_after_a_moment()
    {
        Atlas.AwaitAll();
        Host.Step();
        Atlas.NoteAbsent();
        Assert.True(Atlas.HoldsBack());
        Host.Step();
        Assert.False(Atlas.HoldsBack());

        Atlas.AwaitAll();
        for (var frame = 0; frame < 4; frame++) Host.Step(0.3f);
        Atlas.NoteAbsent();
        Assert.False(Atlas.HoldsBack());
    }

    [Fact]
    public void Freed_places_are_used_again_and_living_pictures_never_overlap()
    {
        var random = new Random(7);
        var images = Enumerable.Range(0, 60).Select(_ => Put()).ToList();
        for (var round = 0; round < 60; round++)
        {
            foreach (var image in images.Where(image => image.Sprite is null || random.Next(2) == 0))
            {
                image.Sprite?.Dispose();
                image.Sprite = Picture(random.Next(1, 250), random.Next(1, 100));
            }

            Host.Step();
            var padding = new Edges(-PaddedPixels.Padding);
            var cells = Quads.Select(quad => Around(quad.Select(vertex => vertex.Uv * Atlas.PageSide)).Inset(padding)).ToList();
            Assert.All(cells, cell => Assert.Single(cells, cell.Overlaps));
        }

        Assert.Equal(60, Assert.Single(Atlas.Pages.ToArray()).Count);
    }

    [Theory]
    [InlineData(1080, 1920, 1)]
    [InlineData(1000, 1000, 17)]
    [InlineData(3000, 300, 14)]
    public void A_page_for_what_the_first_cannot_take_goes_with_its_last_picture(int width, int height, int count)
    {
        var sprites = Enumerable.Range(0, count).Select(_ => Put(sprite: Picture(width, height)).Sprite!).ToList();
        Host.Step();
        Assert.Equal((2, count), (Atlas.Pages.Length, Quads.Length));

        sprites.ForEach(sprite => sprite.Dispose());
        Host.Step();
        Assert.Equal((1, 0), (Atlas.Pages.Length, Quads.Length));
    }

    [Fact]
    public void A_picture_that_was_not_seen_for_long_makes_room_and_comes_back()
    {
        var file = Picture(1000, 1000).EncodePng();
        var images = Enumerable.Range(0, 18).Select(index => Put(sprite: Sprite.FromEncoded($"Picture {index}", file))).ToList();
        foreach (var image in images)
        {
            images.ForEach(other => other.SceneObject.Active = other == image);
            Host.Settle();
            Host.StepSeconds(3);
            Assert.Single(Quads);
        }

        Assert.Equal(1, Atlas.Pages.Length);
        images.ForEach(image => image.SceneObject.Active = true);
        Host.Settle();
        Assert.Equal((2, 18), (Atlas.Pages.Length, Quads.Length));
    }

    [Fact]
    public void A_further_page_goes_once_the_first_has_room_and_nobody_sees_its_picture_move()
    {
        var file = Picture(1000, 1000).EncodePng();
        var images = Enumerable.Range(0, 17).Select(index => Put(sprite: Sprite.FromEncoded($"Picture {index}", file))).ToList();
        Host.Settle();
        Assert.Equal((2, 17), (Atlas.Pages.Length, Quads.Length));

        images.SkipLast(1).Take(8).ToList().ForEach(image => image.SceneObject.Active = false);
        Host.Step();
        Host.StepUntil(() =>
        {
            Assert.Equal(9, Quads.Length);
            return Atlas.Pages.Length == 1;
        });
    }

    [Fact]
    public void A_page_on_which_only_a_text_is_left_keeps_no_other_from_going()
    {
        var file = Picture(1000, 1000).EncodePng();
        var images = Enumerable.Range(0, 16).Select(index => Put(sprite: Sprite.FromEncoded($"Picture {index}", file))).ToList();
        Host.Settle();
        Put(sprite: Sprite.ForAtlasOnly("text", 300, 300, new byte[300 * 300 * 4], density: 1));
        Put(sprite: Sprite.FromEncoded("Last", file));
        Host.Settle();
        Assert.Equal(3, Atlas.Pages.Length);

        images.Take(12).ToList().ForEach(image => image.SceneObject.Active = false);
        Host.StepUntil(() => Atlas.Pages.Length == 2);
    }

    [Fact]
    public void A_further_page_goes_with_the_texts_of_a_closed_window()
    {
        var file = Picture(1000, 1000).EncodePng();
        for (var i = 0; i < 16; i++) Put(sprite: Sprite.FromEncoded($"Picture {i}", file));
        Host.Settle();
        var text = new SceneObject("Text").Add(new Text { Value = "HEH", FontSize = 100 });
        text.Transform.Size = new(500, 100);
        Host.Settle();
        Assert.Equal(2, Atlas.Pages.Length);

        text.SceneObject.Active = false;
        Host.StepUntil(() => Atlas.Pages.Length == 1);
    }

    [Fact]
    public void Many_small_pictures_that_were_not_seen_for_long_make_room_for_the_large_one_of_a_further_page()
    {
        var file = Picture(500, 500).EncodePng();
        var small = Enumerable.Range(0, 56).Select(index => Put(sprite: Sprite.FromEncoded($"Picture {index}", file))).ToList();
        Host.Settle();
        Put(sprite: Sprite.FromEncoded("Large", Picture(1000, 1000).EncodePng()));
        Host.Settle();
        Assert.Equal((2, 57), (Atlas.Pages.Length, Quads.Length));

        small.ForEach(image => image.SceneObject.Active = false);
        Host.StepUntil(() => Atlas.Pages.Length == 1);
        Assert.Single(Quads);
    }

    [Fact]
    public void A_view_that_was_covered_for_long_is_whole_in_the_first_frame()
    {
        var file = Picture(1000, 1000).EncodePng();
        var city = Put(sprite: Sprite.FromEncoded("City", file));
        Host.Settle();
        using (new KeptPictures())
        {
            city.SceneObject.Active = false;
            FillAtlas(file);
            city.SceneObject.Active = true;
            Host.Step();
            Assert.Single(Quads);
        }
    }

    [Fact]
    public void A_view_that_was_left_for_long_is_whole_in_the_first_frame_when_its_pictures_were_called_back()
    {
        var file = Picture(1000, 1000).EncodePng();
        var city = Put(sprite: Sprite.FromEncoded("City", file));
        Host.Settle();
        var seen = new RememberedPictures();
        city.SceneObject.Active = false;
        FillAtlas(file);
        Assert.False(city.Sprite!.IsReady);

        Host.StepUntil(seen.AreBack);
        city.SceneObject.Active = true;
        Host.Step();
        Assert.Single(Quads);
    }

    [Fact]
    public void Pictures_that_were_placed_ahead_are_all_in_the_first_frame_also_with_a_slow_driver()
    {
        var file = Picture(300, 300).EncodePng();
        var buttons = Enumerable.Range(0, 3).Select(index => Sprite.FromEncoded($"Button {index}", file)).ToList();
        using var store = new SlowStore();
        Host.StepUntil(() => buttons.TrueForAll(button => button.TryPlace()));
        buttons.ForEach(button => Put(sprite: button));
        Host.Step();
        Assert.Equal(3, Quads.Length);
    }

    [Fact]
    public void The_drawn_part_of_a_picture_is_measured_from_its_pivot_in_canvas_units()
    {
        var rgba = new byte[8 * 8 * 4];
        rgba[(1 * 8 + 2) * 4 + 3] = rgba[(3 * 8 + 5) * 4 + 3] = 255;
        var sprite = Sprite.FromEncoded("Specks", PictureCodec.EncodePng(8, 8, rgba), density: 2, pivot: new(0.5f, 0));
        Assert.Equal(new Rect(-1, 2, 2, 1.5f), sprite.DrawnRect);
    }

    [Fact]
    public void A_small_picture_is_there_in_its_first_frame_and_a_large_one_after_settling()
    {
        Put(sprite: Sprite.FromEncoded("Small", Picture().EncodePng()));
        Host.Step();
        Assert.Single(Quads);

        Put(sprite: Sprite.FromEncoded("Large", Picture(900, 900).EncodePng()));
        Host.Settle();
        Assert.Equal(2, Quads.Length);
    }

    [Fact]
    public void A_broken_picture_names_itself_once_and_the_rest_appears()
    {
        var file = Picture(300, 300).EncodePng();
        Assert.Contains("icons/Junk", Assert.Throws<InvalidDataException>(() => Sprite.FromEncoded("icons/Junk", file[..9])).Message);

        Put(sprite: Sprite.FromEncoded("icons/Torn", file[..(file.Length / 2)]));
        Put();
        Host.Settle();
        Host.StepFrames(3);
        Assert.Contains("icons/Torn", Assert.Single(TakeErrors()));
        Assert.Single(Quads);
    }

    [Fact]
    public void Pixels_come_back_from_their_png()
    {
        byte[] rgba = [255, 0, 0, 255, 0, 128, 0, 128, 0, 0, 0, 0, 9, 8, 7, 255, 1, 2, 3, 255, 4, 5, 6, 255];
        Assert.Equal(rgba, PictureCodec.Decode("Copy", Sprite.FromPixels("Original", 3, 2, rgba).EncodePng()));
    }

    /// <summary>Shows so many large pictures, one after the other, that the places of earlier ones are needed.</summary>
    private void FillAtlas(byte[] file)
    {
        for (var i = 0; i < 20; i++)
        {
            var window = Put(sprite: Sprite.FromEncoded($"Window {i}", file));
            Host.Settle();
            Host.StepSeconds(3);
            window.SceneObject.Active = false;
        }
    }
}
