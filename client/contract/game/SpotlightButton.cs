namespace Tessaroon.Client;

/// <summary>Reports the clicks on its object.</summary>
public sealed class SpotlightButton : Component, IClickReceiver
{
    public Action<PointerEvent>? OnButtonPointerClick;

    public void OnPointerClick(PointerEvent pointer) => EventHelper.Do(OnButtonPointerClick, pointer);
}
