using System.Reflection;
using System.Runtime;

namespace Tessaroon.Client;

public static partial class hotMgr
{
    /// <summary>The patch's entry object.</summary>
    public static object? RefType => refType;

    public static void FindAttribute(Type attribute, Action<Type> found)
    {
        foreach (var type in AllTypes)
            foreach (var _ in Marks(type, attribute)) found(type);
    }

    public static bool IsStatic(MethodBase method) => method.IsStatic;

    /// <summary>True holds the collector back as far as the runtime allows; it cannot be switched off.</summary>
    public static void SetGarbageCollectState(bool state) =>
        GCSettings.LatencyMode = state ? GCLatencyMode.SustainedLowLatency : GCLatencyMode.Interactive;

    /// <summary>Fills a slot, or empties it when there is no method. <see cref="ReleaseAll"/> leaves such a slot alone.</summary>
    /// <returns>False when there is no such slot, or the method is not static or does not fit.</returns>
    public static bool ReplaceField(Type type, string slotName, MethodInfo? method)
    {
        if (FindStaticField(type, slotName) is not { } slot || method is { IsStatic: false }) return false;
        try
        {
            slot.SetValue(null, method is null ? null : new Bridge(MethodOf(slot), method));
            return true;
        }
        catch (PatchException exception)
        {
            EngineLog.Error(exception.Message);
            return false;
        }
    }

    public static bool ReplaceFunc(Type type, string methodName, MethodInfo? method) =>
        ReplaceField(type, SlotNames.Prefix + methodName, method);

    /// <summary>The methods of that name in the order that numbers their slots.</summary>
    public static List<MethodBase> FindMethodInfo(Type type, string name) => SlotNames.Overloads(type, name);

    public static string GetKey(MethodBase method) => SlotNames.KeyOf(method);
}
