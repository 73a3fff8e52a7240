namespace Tessaroon.Engine;

/// <summary>A component that can refuse a point for its object and all below it, so that the pointer reaches what lies behind.</summary>
public interface IHitFilter
{
    bool Accepts(Vector2 screenPoint);
}
