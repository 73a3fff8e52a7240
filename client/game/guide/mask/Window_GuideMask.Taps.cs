namespace Tessaroon.Client;

public sealed partial class Window_GuideMask
{
    /// <summary>The forced steps in which a tap on the background is heard.</summary>
    private const int FirstListeningStep = 1001021, LastListeningStep = 1001024;

    private Action? _maskBgClickAction;
    private (GameButton Button, PointerEvent Pointer)? press;

    /// <summary>A mere hint and a chapter guide leave the player free to tap something else.</summary>
    private bool PassesThrough => !guide.IsGuide || (guide.IsChapterGuide && !guide.IsFunctionOpenGuide);

    private void ListenToBackground()
    {
        var listener = UIEventListener.Get(background.SceneObject);
        listener.onClickEvent = OnBackgroundClick;
        listener.onDownEvent = OnBackgroundDown;
        listener.onUp = _ => ReleaseButton();
    }

    private void OnBackgroundClick(SceneObject receiver, PointerEvent pointer)
    {
        if (!PassesThrough)
        {
            if (guide.Id is >= FirstListeningStep and <= LastListeningStep) EventHelper.Do(_maskBgClickAction);
            return;
        }

        var widget = WidgetUnder(pointer);
        EventHelper.Do(_maskBgClickAction);
        if (widget is Toggle toggle) toggle.IsOn = true;
        var button = widget as GameButton;
        if (button?.TriggerGuideID != guide.Id) guide.RemoveGuide(false);
        button?.ExecuteClickEvent();
    }

    private void OnBackgroundDown(SceneObject receiver, PointerEvent pointer)
    {
        ReleaseButton();
        if (!PassesThrough || WidgetUnder(pointer) is not GameButton button) return;
        press = (button, pointer);
        button.OnPointerDown(pointer);
    }

    /// <summary>The button that went down comes up again, also when the pointer has left it.</summary>
    private void ReleaseButton()
    {
        if (press is var (button, pointer) && button.IsAlive) button.OnPointerUp(pointer);
        press = null;
    }

    private static Selectable? WidgetUnder(PointerEvent pointer) => GuideHits.Under(pointer)
        .Select(hit => GuideHits.ButtonOf(hit) ?? (Selectable?)hit.Get<Toggle>())
        .FirstOrDefault(widget => widget is not null);
}
