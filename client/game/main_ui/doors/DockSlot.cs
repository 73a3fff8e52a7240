/*
 * Fills a copied slot from its entry while Dock still has it switched off; the lock keeps the
 * function, not its result, and so follows later changes.
 */
namespace Tessaroon.Client;

/// <summary>A button of the dock with its caption.</summary>
public sealed class DockSlot : Component
{
    [Child("Face/Icon")] private readonly Image icon = null!;
    [Child("Face/Lock")] private readonly LevelLock levelLock = null!;
    [Child("Label")] private readonly LanguageText label = null!;

    public void Show(DockEntry entry)
    {
        icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", entry.Icon);
        label.SetKey(entry.Label);
        levelLock.OpensAt = entry.OpensAt;
    }
}
