namespace Tessaroon.Client;

/// <summary>Makes a count of medals as wide as its digits, so that the layout around it leaves them room.</summary>
public sealed class MedalNumAutoSize : Component
{
    private const float DigitWidth = 27.5f, Margin = 5;

    [Child(".")] private readonly Text nameText = null!;

    public void ReSize()
    {
        var width = nameText.Value.Length * DigitWidth + Margin;
        nameText.Transform.Width = width;
        nameText.SceneObject.GetOrAdd<LayoutItem>().PreferredWidth = width;
    }
}
