namespace Tessaroon.Client.Quenta;

/// <summary>A single component that is reached as <see cref="Inst"/>.</summary>
public abstract class ComponentSingleton<T> : SingletonComponent<T> where T : ComponentSingleton<T>, new()
{
    public static T Inst => Instance;
}
