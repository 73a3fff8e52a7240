namespace Tessaroon.Client;

/// <summary>For the utilities whose contract is to log an error and to give nothing.</summary>
internal static class Failures
{
    public static T? LoggedAsDefault<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception exception)
        {
            Log.Error(exception.Message);
            return default;
        }
    }
}
