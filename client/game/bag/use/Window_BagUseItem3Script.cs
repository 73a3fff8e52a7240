namespace Tessaroon.Client;

/// <summary>Uses one clock, which brings some hours of the best farm or mine at once.</summary>
[Window(WindowType.Window_BagUseItem3, "Window_BagUseItem/Window_BagUseItem3", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BagUseItem3Script : StoreItemWindow<Window_BagUseItem3Script.Param>
{
    protected override int ItemId => Asked.itemId;

    protected override void initUI() => ShowStore(withGain: false);

    public record struct Param(int itemId);
}
