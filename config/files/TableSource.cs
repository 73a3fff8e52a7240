namespace Tessaroon.Config;

/// <summary>Opens a stored, still compressed table file by its name ("Key1.bytes"); null when there is no such file.</summary>
public delegate Stream? TableSource(string fileName);
