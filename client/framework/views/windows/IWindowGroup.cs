namespace Tessaroon.Client;

/// <summary>A window that shows one of several member windows.</summary>
public interface IWindowGroup
{
    /// <summary>The ids of the members that can be chosen.</summary>
    ListCollection<int>? DataProvider { get; set; }
}
