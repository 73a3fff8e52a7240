namespace Tessaroon.Client;

/// <summary>A bird that pecks about, and now and then flies to another of its places on the <see cref="Lattice"/>.</summary>
public sealed class Sparrow : Component
{
    private const float Speed = 130, HeightOfWay = 0.3f;

    public Vector2[] Perches = [];

    [Child("Figure")] private readonly Figure bird = null!;

    private int perch;
    private Vector2 from, to;
    private float waiting, flown = 1;

    protected override void OnStart() => Land();

    protected override void OnFrame()
    {
        if (flown < 1)
        {
            Fly();
            return;
        }

        waiting -= Time.Delta;
        if (waiting <= 0) TakeOff();
    }

    private void TakeOff()
    {
        perch = (perch + 1) % Perches.Length;
        from = Transform.LocalPosition;
        to = Lattice.ToMap(Perches[perch]);
        flown = 0;
        Transform.Scale = new(to.X < from.X ? -1 : 1, 1);
        bird.Play("fly");
    }

    private void Fly()
    {
        var way = Vector2.Distance(from, to);
        flown = Math.Min(flown + Time.Delta * Speed / way, 1);
        Transform.LocalPosition = Vector2.Lerp(from, to, flown);
        bird.Transform.LocalPosition = new(0, 4 * flown * (1 - flown) * way * HeightOfWay);
        if (flown == 1) Land();
    }

    private void Land()
    {
        Transform.LocalPosition = Lattice.ToMap(Perches[perch]);
        waiting = 4 + 8 * Random.Shared.NextSingle();
        bird.Play("peck", from: Random.Shared.NextSingle());
    }
}
