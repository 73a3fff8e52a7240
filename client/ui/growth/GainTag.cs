namespace Tessaroon.Client;

/// <summary>The green tag that says what a value gains. It is grey for no gain.</summary>
public sealed class GainTag : Component
{
    public Colour Gaining, Resting;

    [Child("Text")] public readonly Text Amount = null!;

    [Child("Ground")] private readonly Image ground = null!;

    /// <param name="evenIfNone">Shows "+0" where the tag would be hidden.</param>
    public void Show(int gain, bool evenIfNone = false)
    {
        SceneObject.Active = gain > 0 || evenIfNone;
        ground.Colour = gain > 0 ? Gaining : Resting;
        Amount.SetI18N("UI_Window_HeroLevelUp_12", NumHelper.ToNumberString(gain));
    }
}
