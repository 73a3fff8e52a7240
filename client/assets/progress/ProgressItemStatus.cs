namespace Tessaroon.Client;

/// <summary>The stages of a progress item, which only goes forwards through them.</summary>
public enum ProgressItemStatus
{
    Init,
    Run,
    Finished,
    Stop,
    Dispose,
}
