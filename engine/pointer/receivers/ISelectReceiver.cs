namespace Tessaroon.Engine;

/// <summary>Lets its object take the <see cref="Focus"/> when pressed, and hears of it.</summary>
public interface ISelectReceiver
{
    void OnSelect();
}
