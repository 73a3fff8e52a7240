namespace Tessaroon.Client;

/// <summary>The goods that were collected at a forge or a lodge.</summary>
[Window(WindowType.Window_BuildCraftDone, "Window_BuildCraft/Window_BuildCraftDone", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildCraftDone : CollectedWindow
{
    [Child("Rect_Item/Icon")] private readonly RewardFace Image_Icon = null!;
    [Child("Rect_Item/Title/Num")] private readonly Text Text_Name = null!;

    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void InitData() { }

    protected override void OnData()
    {
        if (Data is not Param(var item, var count) || RewardLook.Of(RootType.ITEM, item) is not { } look) return;
        Image_Icon.Show(look);
        Text_Name.Value = $"{look.Name.InCapitals()} <color=#fff1a5>X{count}</color>";
    }

    /// <summary>The item and its count.</summary>
    public record struct Param(int ItemId, int ItemNum = 1);
}
