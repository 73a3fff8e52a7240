namespace Tessaroon.Engine;

/// <summary>Hears of keys going down and repeating while its object has the <see cref="Focus"/>.</summary>
public interface IKeyReceiver
{
    /// <returns>True when the key was used, so that it is neither the back key nor a move.</returns>
    bool OnKey(KeyStroke stroke);
}
