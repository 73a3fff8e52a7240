namespace Tessaroon.Engine;

/// <summary>Finds and calls the running components that receive one kind of event.</summary>
internal static class Receivers
{
    public static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        for (; from is not null; from = from.Transform.Parent?.SceneObject)
        {
            foreach (var component in from.Components)
                if (component is T && component.IsRunning) return from;
        }
        return null;
    }

    /// <summary>Calls all of them on one object. Once that is switched off the rest hear nothing; one that fails is logged.</summary>
    /// <returns>Whether any answered true.</returns>
    public static bool Ask<T, TState>(SceneObject? target, TState state, Func<T, TState, bool> question) where T : class
    {
        if (target is null) return false;
        var any = false;
        foreach (var component in target.Components)
        {
            if (component is not T receiver || !component.IsRunning) continue;
            try
            {
                any |= question(receiver, state);
            }
            catch (Exception exception)
            {
                EngineLog.Exception($"{typeof(T).Name} {component}", exception);
            }
        }

        return any;
    }

    /// <returns>Whether anybody heard it.</returns>
    public static bool Tell<T, TState>(SceneObject? target, TState state, Action<T, TState> news) where T : class =>
        Ask<T, (TState State, Action<T, TState> News)>(target, (state, news), static (receiver, call) =>
        {
            call.News(receiver, call.State);
            return true;
        });
}
