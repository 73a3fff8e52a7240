namespace Tessaroon.Client;

/// <summary>What the registry knows of a window or a screen.</summary>
/// <param name="Template">Below the folder of views.</param>
/// <param name="Level">Opening the window hides the open ones of this level and above.</param>
/// <param name="Modal">Everything beneath it is dimmed and takes no taps.</param>
/// <param name="TapCloses">A tap on the dimmed backdrop closes it.</param>
/// <param name="ManualCloseOnly">No other window's opening hides it.</param>
public sealed record WindowRow(
    int Id, string ClassName, string Template, int Level,
    bool Modal = false, bool TapCloses = false, AlignType Align = AlignType.Center, bool ManualCloseOnly = false)
{
    /// <summary>The class whose <see cref="WindowAttribute"/> names the id, if there is one.</summary>
    public Type? Class { get; init; }

    /// <summary>The template's own name without its prefix: "HeroInfo".</summary>
    public string Name => Path.GetFileName(Template).Split('_', 2) is [_, var name] ? name : Path.GetFileName(Template);
}
