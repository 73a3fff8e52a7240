namespace Tessaroon.Client.Tests;

/// <summary>A window as a player meets it: what it says, and its buttons under a finger.</summary>
public sealed class OpenWindow
{
    public const string Needs = "Image_Bg/List/Viewport/Content/Needs/", Values = "Image_Bg/List/Viewport/Content/Values";
    public const string Offers = "Rect_UI/ScrollView_Build/Viewport/Content";

    private readonly Hand hand;

    /// <summary>Waits until the window has sprung up.</summary>
    public OpenWindow(Host host, int id)
    {
        host.Settle();
        host.StepSeconds(0.5f);
        Assert.True(WindowManager.IsOpen(id), $"Window {id} is not open");
        (hand, Root) = (new(host), WindowManager.GetWindow(id)!.ViewRoot!);
    }

    public SceneObject Root { get; }

    public static string Says(SceneObject? part) =>
        string.Join('|', part?.GetAllBelow<Text>().Select(text => text.Value).Where(text => text != "") ?? []);

    public string Says(string path) => Says(Root.Find(path));

    public SceneObject Offer(int index) => Root.Find(Offers)!.Transform.Children[index].SceneObject;

    public void Tap(string path, int times = 1) => Tap(Root.Find(path)!, times);

    public void TapOffer(int index, int times = 1) => Tap(Offer(index).Find("Rect_BuildTok")!, times);

    private void Tap(SceneObject button, int times)
    {
        Assert.True(button.ActiveInHierarchy, $"{button.Name} is hidden");
        var point = Hand.Middle(button);
        for (var tap = 0; tap < times; tap++) hand.Tap(point);
    }
}
