namespace Tessaroon.Client;

/// <summary>Registers its entries, such as windows or screens, when it is made.</summary>
public abstract class AppController
{
    protected AppController() => InitController();

    /// <summary>Makes the controller unless it exists.</summary>
    public static void Initialize<T>() where T : AppController, new() => _ = SingletonProvider<T>.Singleton;

    protected abstract void InitController();
}
