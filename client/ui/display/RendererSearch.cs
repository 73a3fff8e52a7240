namespace Tessaroon.Client;

/// <summary>Finds the graphics that can leave the order of their canvas.</summary>
internal static class RendererSearch
{
    /// <summary>Particles, figures, and whatever has an order of its own already.</summary>
    public static List<Graphic> Renderers(this SceneObject top, bool inactiveToo = false) =>
        top.GetAllBelow<Graphic>(inactiveToo).FindAll(graphic => graphic is ParticleEmitter or Figure or { Order: not null });
}
