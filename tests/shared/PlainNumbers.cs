using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tessaroon.Tests;

/// <summary>Tests write numbers below zero as the server's console reads them, also where the system writes another minus.</summary>
internal static class PlainNumbers
{
    [ModuleInitializer]
    internal static void Use() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
