namespace Tessaroon.Engine;

/// <summary>Remembers what one pointer is over, and sends exit and enter when that changes.</summary>
internal sealed class Hover
{
    private SceneObject? entered, toExit;

    public void MoveTo(SceneObject? hit, PointerEvent pointer)
    {
        var left = toExit;
        toExit = Receivers.Nearest<IExitReceiver>(hit);
        if (left != toExit) Pointer.Send(left, PointerEventKind.Exit, pointer);

        var before = entered;
        entered = Receivers.Nearest<IEnterReceiver>(hit);
        if (before != entered) Pointer.Send(entered, PointerEventKind.Enter, pointer);
    }
}
