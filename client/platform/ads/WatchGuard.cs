namespace Tessaroon.Client;

/// <summary>Lets a button that starts a film work once in ten seconds.</summary>
internal sealed class WatchGuard
{
    private const float Seconds = 10;

    private float? clickWatchTime;

    public void Reset() => clickWatchTime = null;

    public bool Passes()
    {
        if (Time.Real - clickWatchTime < Seconds)
        {
            Log.Info("防止连点");
            return false;
        }

        clickWatchTime = Time.Real;
        return true;
    }
}
