namespace Tessaroon.Client;

/// <summary>A recipe is researched. Its data is the recipe's key.</summary>
[Window(
    WindowType.Window_BuildCraftResearchDone, "Window_BuildCraft/Window_BuildCraftResearchDone", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildCraftResearchDone : CollectedWindow
{
    [Child("Rect_Item/Icon")] private readonly RewardFace Image_Icon = null!;
    [Child("Rect_Item/Title/Num")] private readonly Text Text_Name = null!;

    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void InitData() { }

    protected override bool Takes(object data) => data is int;

    protected override void OnData()
    {
        if (Data is not int sn || RewardLook.Of(RootType.ITEM, ConfCraftFormula.Get(sn)?.craftItem ?? 0) is not { } look) return;
        Image_Icon.Show(look);
        Text_Name.Value = look.Name.InCapitals();
    }
}
