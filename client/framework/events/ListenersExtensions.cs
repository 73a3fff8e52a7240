namespace Tessaroon.Client;

/// <summary>For listeners that are called in every frame.</summary>
public static class ListenersExtensions
{
    /// <summary>One that keeps failing is reported once, not sixty times a second.</summary>
    public static void RaiseInFrame(this Listeners<Action> listeners) =>
        listeners.Raise(0, static (listener, _) => listener(), static (exception, _, again) =>
        {
            if (!again) EventHelper.DoException(exception);
        });
}
