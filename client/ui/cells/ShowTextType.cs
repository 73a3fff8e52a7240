namespace Tessaroon.Client;

/// <summary>Which counts an item box shows.</summary>
public enum ShowTextType
{
    Hide,
    ShowHave,
    ShowHaveAndNeed,
    ShowNeed,
}
