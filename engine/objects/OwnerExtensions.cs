using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Engine;

/// <summary>Lets a reference that was kept across frames read as absent once its object is gone.</summary>
public static class OwnerExtensions
{
    extension([NotNullWhen(true)] IOwner? owner)
    {
        /// <summary>False for null and for what has been destroyed. Ask this, not <c>!= null</c>, of anything that you kept.</summary>
        public bool IsAlive => owner is { IsDestroyed: false };
    }
}
