/*
 * Lets a caller invoke an action or a function without testing it for null first. Extension
 * methods can be called on a null delegate, since it is passed as a plain argument. The overloads
 * differ in their number of arguments, up to five for actions and four for functions.
 */
namespace Tessaroon.Client;

/// <summary>Calls a delegate that may be absent. Its errors reach the caller.</summary>
public static class EventsExtension
{
    /// <summary>
    /// Several subscribers run in the order they were added, and an exception from one keeps the
    /// later ones from running.
    /// </summary>
    public static void SafeInvoke(this Action? evt) => evt?.Invoke();

    public static void SafeInvoke<T>(this Action<T>? evt, T a) => evt?.Invoke(a);

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? evt, T1 a, T2 b) => evt?.Invoke(a, b);

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? evt, T1 a, T2 b, T3 c) => evt?.Invoke(a, b, c);

    public static void SafeInvoke<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? evt, T1 a, T2 b, T3 c, T4 d) => evt?.Invoke(a, b, c, d);

    public static void SafeInvoke<T1, T2, T3, T4, T5>(this Action<T1, T2, T3, T4, T5>? evt, T1 a, T2 b, T3 c, T4 d, T5 e) =>
        evt?.Invoke(a, b, c, d, e);

    /// <summary>
    /// With several subscribers all are run, but only the last one's result comes back.
    /// </summary>
    public static TResult? SafeInvoke<TResult>(this Func<TResult>? evt) => evt is null ? default : evt();

    public static TResult? SafeInvoke<T, TResult>(this Func<T, TResult>? evt, T a) => evt is null ? default : evt(a);

    public static TResult? SafeInvoke<T1, T2, TResult>(this Func<T1, T2, TResult>? evt, T1 a, T2 b) => evt is null ? default : evt(a, b);

    public static TResult? SafeInvoke<T1, T2, T3, TResult>(this Func<T1, T2, T3, TResult>? evt, T1 a, T2 b, T3 c) =>
        evt is null ? default : evt(a, b, c);

    public static TResult? SafeInvoke<T1, T2, T3, T4, TResult>(this Func<T1, T2, T3, T4, TResult>? evt, T1 a, T2 b, T3 c, T4 d) =>
        evt is null ? default : evt(a, b, c, d);
}
