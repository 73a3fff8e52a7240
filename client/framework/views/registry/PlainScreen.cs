namespace Tessaroon.Client;

/// <summary>Opens for a screen id without a class and shows its name.</summary>
[View(Template)]
public sealed class PlainScreen : UIScreen
{
    public const string Template = "Developer/PlainScreen";

    [Child("Name")] private readonly Text name = null!;

    protected override void OnInit() => name.Value = $"Screen {Id} · {WindowRegistry.Find($"{Id}")?.Name}";
}
