namespace Tessaroon.Rules;

/// <summary>The <c>winStatus</c> of one side.</summary>
public enum WarOutcome
{
    Open = 0,
    Won = 1,
    Lost = 2,
    Draw = 3,
}
