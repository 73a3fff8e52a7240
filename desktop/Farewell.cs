using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Desktop;

/// <summary>
/// Tells somebody who plays, and sees no console, why the game ends by itself. Its texts are not among the game's others, because those
/// may be what is missing or damaged.
/// </summary>
internal static class Farewell
{
    public static void Show(Exception reason) => MessageBox.Show(TextFor(reason));

    // Plain letters only: on some Linux screens a line of the system's box ends at the first other one.
    private static string TextFor(Exception reason) => reason switch
    {
        IncompleteFolderException folder => InLanguage(
            folder.Message,
            $"Entpacke erst den ganzen Ordner und starte Tessaroon dann darin.\nEs fehlt: {folder.Missing}"),
        DamagedFileException damage => InLanguage(
            damage.Message,
            $"Eine Datei des Spiels ist defekt. Bitte installiere das Spiel neu.\nDeine Stadt ist sicher.\n\n{damage.FileName}"),
        NoSuitableGraphicsDeviceException when IsWindowsOnArm => InLanguage(
            "Windows on ARM comes without OpenGL, which the game needs.\n"
            + "Please install the free \"OpenCL, OpenGL, and Vulkan Compatibility Pack\" from the Microsoft Store.",
            "Windows auf ARM kommt ohne OpenGL, das das Spiel braucht.\n"
            + "Bitte installiere aus dem Microsoft Store das kostenlose \"OpenCL, OpenGL, and Vulkan Compatibility Pack\"."),
        NoSuitableGraphicsDeviceException => InLanguage(
            "The game cannot open its window.\nIt needs OpenGL 2.1. Please install the latest driver for your graphics card.",
            "Das Fenster des Spiels geht nicht auf.\nEs braucht OpenGL 2.1. Bitte installiere den neuesten Treiber deiner Grafikkarte."),
        _ => InLanguage($"The game has to stop here.\n\n{reason.Message}", $"Das Spiel muss hier enden.\n\n{reason.Message}"),
    };

    private static bool IsWindowsOnArm => OperatingSystem.IsWindows() && RuntimeInformation.OSArchitecture == Architecture.Arm64;

    private static string InLanguage(string english, string german) => Device.Language == "de" ? german : english;
}
