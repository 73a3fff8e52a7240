/*
 * Calls delegates of several shapes and lets them be null: an absent action does nothing, and an
 * absent function gives the default of its result type.
 */
namespace Tessaroon.Client;

public static partial class EventsExtension
{
    /// <summary>
    /// The delegate arrives as a parameter, so the null test and the call see the same one even if
    /// the event changes meanwhile.
    /// </summary>
    public static void SafeInvoke<T>(this Action<T>? evt, T a) => evt?.Invoke(a);

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3>? evt, T1 a, T2 b, T3 c) => evt?.Invoke(a, b, c);

    public static void SafeInvoke<T1, T2, T3, T4, T5>(this Action<T1, T2, T3, T4, T5>? evt, T1 a, T2 b, T3 c, T4 d, T5 e) =>
        evt?.Invoke(a, b, c, d, e);

    /// <summary>
    /// An absent Func&lt;int&gt; gives 0, which the caller can't tell from a function that returned
    /// 0.
    /// </summary>
    public static TResult? SafeInvoke<TResult>(this Func<TResult>? evt) => evt is null ? default : evt();

    public static TResult? SafeInvoke<T, TResult>(this Func<T, TResult>? evt, T a) => evt is null ? default : evt(a);

    public static TResult? SafeInvoke<T1, T2, TResult>(this Func<T1, T2, TResult>? evt, T1 a, T2 b) => evt is null ? default : evt(a, b);

    public static TResult? SafeInvoke<T1, T2, T3, TResult>(this Func<T1, T2, T3, TResult>? evt, T1 a, T2 b, T3 c) =>
        evt is null ? default : evt(a, b, c);

    public static TResult? SafeInvoke<T1, T2, T3, T4, TResult>(this Func<T1, T2, T3, T4, TResult>? evt, T1 a, T2 b, T3 c, T4 d) =>
        evt is null ? default : evt(a, b, c, d);
}
