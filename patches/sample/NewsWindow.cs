namespace SamplePatch;

/// <summary>A window that the game does not have, on a template that it has.</summary>
public sealed class NewsWindow : ConfirmationWindow<NewsWindow.News>
{
    public const int WindowId = 990001;
    public const string Template = "Window_TwiceNotarize/Window_TwiceNotarize";

    [Child("GameButton_OK")] private readonly GameButton ok = null!;

    protected override void bindingData()
    {
        foreach (var button in ViewRoot!.GetAllBelow<GameButton>()) button.SceneObject.Active = button == ok;
        ok.SceneObject.GetBelow<Text>()!.Value = "OK";
        ok.Clicked += Close;
    }

    protected override void initUI() => Say(Asked.Title, Asked.Message);

    public readonly record struct News(string Title, string Message);
}
