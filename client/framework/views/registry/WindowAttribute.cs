namespace Tessaroon.Client;

/// <summary>Makes a class the window, or if it is a <see cref="UIScreen"/> the screen, of an id.</summary>
/// <param name="template">Below the folder of views.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class WindowAttribute(int id, string template) : Attribute
{
    public int Id => id;
    public string Template => template;

    /// <summary>Opening the window hides the open ones of this level and above.</summary>
    public int Level { get; init; } = 1;

    /// <summary>Everything beneath it is dimmed and takes no taps.</summary>
    public bool Modal { get; init; }

    /// <summary>A tap on the dimmed backdrop closes it.</summary>
    public bool TapCloses { get; init; }

    public AlignType Align { get; init; } = AlignType.Center;

    /// <summary>No other window's opening hides it.</summary>
    public bool ManualCloseOnly { get; init; }

    /// <summary>The template's own name without its prefix: "HeroInfo".</summary>
    public string Name => Path.GetFileName(template).Split('_', 2) is [_, var name] ? name : Path.GetFileName(template);
}
