using System.Diagnostics;
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Tessaroon.Screen;
using Color = Microsoft.Xna.Framework.Color;

namespace Tessaroon.Benchmarks;

/// <summary>Images that all move and turn: a whole frame of ours against a bare sprite batch, each up to the driver's Present.</summary>
public sealed class MovingImagesBenchmark : WindowBenchmark
{
    private const int Count = 2000, Side = 64, Rounds = 201;

    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(3);

    private readonly Vector2[] homes = new Vector2[Count];
    private int frame;

    public override string Name => "moving-images";

    protected override IEnumerable<Figure> Run(Host host, NativeWindow window, Renderer renderer)
    {
        using var batch = new SpriteBatch(window.Device);
        using var texture = new Texture2D(window.Device, Side, Side);
        var letterbox = window.Measure();
        var pixels = Enumerable.Repeat<byte>(128, Side * Side * 4).ToArray();
        texture.SetData(pixels);
        var images = Build(Sprite.FromPixels("Square", Side, Side, pixels));

        var (ours, bare) = (new List<Timing>(), new List<Timing>());
        for (var warming = Stopwatch.StartNew(); ours.Count < Rounds; frame++)
        {
            var (first, second) = (Show(DrawOurs), Show(DrawBare));
            if (warming.Elapsed < WarmUp) continue;
            ours.Add(first);
            bare.Add(second);
        }

        yield return Figure.NotSlower("2,000 moving images, before Present", Median(ours), "sprite batch", Median(bare));

        Timing Show(Action draw)
        {
            var timing = Timing.Once(draw);
            window.Device.Present();
            return timing;
        }

        void DrawOurs()
        {
            for (var i = 0; i < Count; i++) (images[i].AnchoredPosition, images[i].Rotation) = (PositionOf(i), frame + i);
            host.Step();
            renderer.Draw(Painter.Frame, letterbox);
        }

        void DrawBare()
        {
            window.Device.Clear(Color.Black);
            batch.Begin();
            for (var i = 0; i < Count; i++)
            {
                var position = PositionOf(i) * new Vector2(0.5f, -0.5f) + new Vector2(270, 480);
                var turn = float.DegreesToRadians(-frame - i);
                batch.Draw(texture, position, null, Color.White, turn, new(Side / 2), 0.5f, SpriteEffects.None, 0);
            }
            batch.End();
        }
    }

    private static Timing Median(List<Timing> timings) => timings.OrderBy(timing => timing.Milliseconds).ElementAt(timings.Count / 2);

    private Vector2 PositionOf(int index) => homes[index] + new Vector2((frame + index) % 64);

    private Transform[] Build(Sprite sprite)
    {
        var random = new Random(1);
        var page = new SceneObject("Page").Add<Canvas>().Transform;
        var images = new Transform[Count];
        for (var i = 0; i < Count; i++)
        {
            homes[i] = new(random.Next(-490, 420), random.Next(-910, 840));
            images[i] = new SceneObject("Image", page).Add(new Image { Sprite = sprite }).Transform;
            images[i].Size = new(Side);
        }
        return images;
    }
}
