namespace Tessaroon.Game.Tests;

/// <summary>A test that works the mouse and keyboard of a <see cref="VirtualScreen"/>, which only Linux has.</summary>
public sealed class LinuxFactAttribute : FactAttribute
{
    public LinuxFactAttribute()
    {
        if (!OperatingSystem.IsLinux()) Skip = "Needs a virtual screen";
    }
}
