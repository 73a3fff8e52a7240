namespace Tessaroon.Client;

/// <summary>An overlay that lets a release through. It stays for a tap on a battle item or an enemy, and goes at any other.</summary>
public sealed class ItemUsePost : Component, IDownReceiver, IUpReceiver
{
    private const string BattleItem = "BattleItemClick", Enemies = "npcGroupClick";

    /// <summary>A release reached neither, and the overlay has hidden itself.</summary>
    public event Action? OnPassEvent;

    // A component gets the release only if it also takes the press.
    public void OnPointerDown(PointerEvent pointer) { }

    public void OnPointerUp(PointerEvent pointer)
    {
        foreach (var hit in PointerHits.At(pointer.Position))
            if (!hit.Transform.IsWithin(Transform) && Takes(hit, pointer)) return;

        SceneObject.Active = false;
        EventHelper.Do(OnPassEvent);
    }

    private static bool Takes(SceneObject hit, PointerEvent pointer)
    {
        var taker = hit.Transform.Parent?.SceneObject is { Name: Enemies } group ? group : null;
        if (hit.Name == BattleItem) taker = hit;
        if (taker is not null)
        {
            if (taker.Get<UIEventListener>() is not { } listener) return true;
            if (taker == hit)
            {
                listener.OnPointerClick(pointer);
            }
            else
            {
                listener.OnPointerDown(pointer);
                listener.OnPointerUp(pointer);
            }
        }

        Pointer.Send(hit, PointerEventKind.Up, pointer);
        return taker is not null;
    }
}
