namespace Tessaroon.Client;

/// <summary>Geometry of straight lines.</summary>
public static class LineGeometry
{
    extension(Line)
    {
        /// <summary>Where p1–p2 and p3–p4 cross as seen from above, at the height of the first. False if they are parallel.</summary>
        public static bool GetCrossPointY(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, out Vector3 point)
        {
            var first = p1 - p2;
            var second = p4 - p3;
            var apart = p4 - p2;
            var spread = first.Z * second.X - first.X * second.Z;
            point = spread == 0 ? default : p2 + (second.X * apart.Z - apart.X * second.Z) / spread * first;
            return spread != 0;
        }
    }
}
