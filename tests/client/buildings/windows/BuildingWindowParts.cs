namespace Tessaroon.Client.Tests;

/// <summary>Reads and taps the parts of a building window.</summary>
internal static class BuildingWindowParts
{
    public const string Needs = "Image_Bg/List/Viewport/Content/Needs/", Values = "Image_Bg/List/Viewport/Content/Values",
        Note = "Image_Bg/List/Viewport/Content/Text_Note";

    public static string Says(SceneObject? part) =>
        string.Join('|', part?.GetAllBelow<Text>().Select(text => text.Value).Where(text => text != "") ?? []);

    public static string Says(this SceneObject window, string path) => Says(window.Find(path));

    public static SceneObject Offer(this SceneObject window, int index) =>
        window.Find("Rect_UI/ScrollView_Build/Viewport/Content")!.Transform.Children[index].SceneObject;

    public static void Tap(this SceneObject window, string path, int times = 1)
    {
        var button = window.Find(path)!;
        Assert.True(button.ActiveInHierarchy, $"{button.Name} is hidden");
        var point = Hand.Middle(button);
        for (var tap = 0; tap < times; tap++) new Hand(Host.Current).Tap(point);
    }
}
