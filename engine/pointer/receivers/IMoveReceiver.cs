namespace Tessaroon.Engine;

/// <summary>Hears of the arrow keys, as a direction of length 1, while its object has the <see cref="Focus"/>.</summary>
public interface IMoveReceiver
{
    void OnMove(Vector2 direction);
}
