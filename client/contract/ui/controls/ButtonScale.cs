namespace Tessaroon.Client;

/// <summary>Grows under the pointer, for an object that is no button. It takes over four handlers of the object's listener.</summary>
public class ButtonScale : ScaleResponse
{
    public Transform? tweenTarget;
    public Vector2 hover = new(1.1f);
    public Vector2 pressed = new(1.05f);

    protected override Transform? Scaled => tweenTarget;

    public virtual void OnDown(SceneObject source) => ScaleBy(pressed);

    public virtual void OnUp(SceneObject? source)
    {
        if (source is not null) ScaleBy(Vector2.One);
    }

    public virtual void onEnter(SceneObject source) => ScaleBy(hover);

    protected override void OnStart()
    {
        var listener = UIEventListener.Get(SceneObject);
        listener.onDown = OnDown;
        listener.onUp = OnUp;
        listener.onEnter = onEnter;
        listener.onExit = OnUp;
    }
}
