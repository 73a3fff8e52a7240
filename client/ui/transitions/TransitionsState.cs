namespace Tessaroon.Client;

/// <summary>How far the black fade has come.</summary>
public enum TransitionsState
{
    None = 0,
    Showing = 1,
    Open = 2,
    Hiding = 3,
}
