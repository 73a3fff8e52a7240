/*
 * Start hooks five handlers onto the shared TouchEvent and OnDestroy takes the same five off, so
 * an event added to one must be added to the other. The handlers do nothing, and the three queries
 * give fixed answers whatever they are passed.
 */
namespace Tessaroon.Client;

/// <summary>Where a patch can take over the touches of a battle. The game's own board listens through its own touch surface.</summary>
public sealed class BattleTouch : Singleton<BattleTouch>
{
    public Vector3 lastPosion { get; set; }

    /// <summary>
    /// A second call without OnDestroy between them subscribes again, and each handler would then
    /// run twice per event.
    /// </summary>
    public void Start()
    {
        var touch = TouchEvent.Instance;
        touch.onDrag += OnDrag;
        touch.onPress += OnPress;
        touch.onGesture += OnGesture;
        touch.onGestureBegin += OnGestureBegin;
        touch.onGestureEnd += OnGestureEnd;
    }

    /// <summary>
    /// Removal works because a delegate for the same method on the same instance compares equal to
    /// the one added.
    /// </summary>
    public void OnDestroy()
    {
        var touch = TouchEvent.Instance;
        touch.onDrag -= OnDrag;
        touch.onPress -= OnPress;
        touch.onGesture -= OnGesture;
        touch.onGestureBegin -= OnGestureBegin;
        touch.onGestureEnd -= OnGestureEnd;
    }

    public void OnDrag(Vector2 delta) { }

    public void OnPress(bool isDown) { }

    public void OnGesture() { }

    public void OnGestureBegin() { }

    public void OnGestureEnd() { }

    /// <summary>
    /// Gives -1 for each point, so a caller must not use the result as an index unchecked.
    /// </summary>
    public int PickOutCityEnemy(Vector3 v) => -1;

    public bool DropUnit(Vector3 screenPos, bool isDrop) => false;

    public bool CanDropUnit() => true;
}
