namespace Tessaroon.Client;

/// <summary>Darkens a cell that cannot be chosen and says why.</summary>
public sealed class CellCover : Component
{
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Text")] private readonly Text noTouchText = null!;

    [NotCopied]
    public Hindrance? Reason { get; private set; }

    public void Show(Hindrance? reason)
    {
        Reason = reason;
        SceneObject.Active = reason is not null;
        if (reason is null) return;
        icon.SceneObject.Active = reason.Icon is not null;
        if (reason.Icon is not null) icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", reason.Icon);
        noTouchText.SetI18N(reason.TextKey);
    }

    /// <summary>For a tap on the cell: true if it is covered, and then a tip has said why.</summary>
    public bool Refuses()
    {
        if (Reason is null) return false;
        TipManager.Instance.ShowErrorTip(Reason.TipKey);
        return true;
    }
}
