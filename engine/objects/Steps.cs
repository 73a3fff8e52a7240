/*
 * Names one bit per component callback; StepTable looks methods up by these member names, so both
 * must match exactly.
 */
namespace Tessaroon.Engine;

/// <summary>The callbacks of a component.</summary>
[Flags]
internal enum Steps
{
    None = 0,
    OnAwake = 1 << 0,
    OnEnable = 1 << 1,
    OnStart = 1 << 2,
    OnFixedStep = 1 << 3,
    OnFrame = 1 << 4,
    OnLateFrame = 1 << 5,
    OnDisable = 1 << 6,
    OnDestroy = 1 << 7,
    OnResized = 1 << 8,
    OnChildrenChanged = 1 << 9,
    OnParentChanged = 1 << 10,
}
