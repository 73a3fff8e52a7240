namespace Tessaroon.Server;

/// <summary>The <c>winStatus</c> of one side.</summary>
internal enum WarOutcome
{
    Open = 0,
    Won = 1,
    Lost = 2,
    Draw = 3,
}
