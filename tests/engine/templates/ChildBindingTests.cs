namespace Tessaroon.Engine.Tests;

public class ChildBindingTests : ContentTest
{
    [Fact]
    public void Fields_find_their_children_and_the_missing_ones_are_named()
    {
        var root = Parse("""<Card active="false"><Image name="A"/><Object/><Image name="B"/></Card>""");

        var view = root.Bind(new View());

        Assert.Equal((root.Find<Text>("Title"), root.Find("Body")!.Transform), (view.Title, view.Body));
        Assert.Equal(["A", "B"], view.Pictures.Select(picture => picture.Name));
        Assert.Null((object?)view.Misspelt ?? (object?)view.Wrong ?? view.Extra);
        string[] told =
        [
            "View.Misspelt finds no 'Titel' in Card: There is no child of 'Card' named 'Titel'. Did you mean 'Title'?",
            "View.Wrong finds no 'Body' in Card: 'Body' has no Button",
        ];
        Assert.Equal(told, TakeErrors());
        Assert.Equal(told, ChildBinding.Problems(typeof(View), root));
    }

    [Fact]
    public void A_star_takes_the_same_part_of_each_row_and_a_row_without_it_is_named()
    {
        var root = Parse("""<Object><Image name="A"><Text name="Words"/></Image><Image name="B"><Text name="Words"/></Image></Object>""");
        Assert.Equal([root.Find<Text>("A/Words")!, root.Find<Text>("B/Words")!], root.Bind(new Rows()).Words);

        root.Find("B/Words")!.Name = "Word";
        Assert.Equal(
            ["Rows.Words finds no '*/Words' in Object: There is no child of 'B' named 'Words'. Did you mean 'Word'?"],
            ChildBinding.Problems(typeof(Rows), root));
    }

    private sealed class Rows
    {
        [Child("*/Words")] public Text[] Words = [];
    }

    private class BaseView
    {
        [Child("Title")] private readonly Text title = null!;

        public Text Title => title;
    }

    private sealed class View : BaseView
    {
        [Child("Body")] public Transform Body = null!;
        [Child("Body")] public Image[] Pictures = [];
        [Child("Titel")] public SceneObject Misspelt = null!;
        [Child("Body")] public Button Wrong = null!;
        [Child("Extra", Optional = true)] public SceneObject? Extra = null;
    }
}
