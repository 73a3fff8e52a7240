namespace Tessaroon.Client;

/// <summary>A button that names the order of a list, and the menu of all orders that it opens.</summary>
public sealed class SortMenu : Component
{
    [Child("Opener")] public readonly GameButton Opener = null!;

    [Child("Opener/Face/Text")] private readonly LanguageText label = null!;

    /// <summary>Holds the menu; a tap on it closes that.</summary>
    [Child("Backdrop")] private readonly GameButton backdrop = null!;

    [Child("Backdrop/Menu")] public readonly GameButton[] Options = null!;
    [Child("Backdrop/Menu/*/Text")] private readonly LanguageText[] names = null!;
    [Child("Backdrop/Menu/*/Check")] private readonly SceneObject[] checks = null!;

    private string[] keys = [];

    /// <param name="textKeys">The names of the orders.</param>
    /// <param name="chosen">Gets the index of the order that the player has chosen.</param>
    public void Offer(string[] textKeys, Action<int> chosen)
    {
        keys = textKeys;
        Opener.Clicked += () => backdrop.SceneObject.Active = true;
        backdrop.Clicked += () => backdrop.SceneObject.Active = false;
        foreach (var (index, option) in Options.Index())
        {
            option.SceneObject.Active = index < keys.Length;
            if (index < keys.Length) names[index].SetKey(keys[index]);
            option.Clicked += () => chosen(index);
        }
    }

    /// <summary>Marks the order that holds and closes the menu.</summary>
    public void Show(int order)
    {
        backdrop.SceneObject.Active = false;
        label.SetKey(keys[order]);
        foreach (var (index, check) in checks.Index()) check.Active = index == order;
    }
}
