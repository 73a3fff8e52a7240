namespace Tessaroon.Client;

/// <summary>Gives a button another of the theme's colours, such as "Blue".</summary>
internal static class ButtonColour
{
    public static void Set(GameButton button, string colour)
    {
        button.Get<Image>()!.Sprite = button.NormalSprite = Theme(colour);
        button.PressedSprite = Theme($"{colour}Pressed");

        static Sprite? Theme(string name) => AssetManager.Instance.LoadSpriteItem("theme", name);
    }
}
