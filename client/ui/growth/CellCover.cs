namespace Tessaroon.Client;

/// <summary>Darkens a cell that cannot be chosen and says why.</summary>
public sealed class CellCover : Component
{
    [Child("Icon")] private readonly Image Icon = null!;
    [Child("Text")] private readonly Text Text_NoTouch = null!;

    [NotCopied]
    public Hindrance? Reason { get; private set; }

    public void Show(Hindrance? reason)
    {
        Reason = reason;
        SceneObject.Active = reason is not null;
        if (reason is null) return;
        Icon.SceneObject.Active = reason.Icon is not null;
        if (reason.Icon is not null) Icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", reason.Icon);
        Text_NoTouch.SetI18N(reason.TextKey);
    }

    /// <summary>For a tap on the cell: true if it is covered, and then a tip has said why.</summary>
    public bool Refuses()
    {
        if (Reason is null) return false;
        TipManager.Instance.ShowErrorTip(Reason.TipKey);
        return true;
    }
}
