using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Tessaroon.Screen;
using Color = Microsoft.Xna.Framework.Color;

namespace Tessaroon.Benchmarks;

/// <summary>Images that all move and turn: a whole frame of ours against a bare sprite batch, both up to Present.</summary>
public sealed class MovingImagesBenchmark : WindowBenchmark
{
    private const int Count = 2000, Side = 64, WarmUpRounds = 150, Rounds = 201;
    private const double MostOfRival = 1.2;

    private readonly Vector2[] homes = new Vector2[Count];
    private int frame;

    public override string Name => "moving-images";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        var pixels = Enumerable.Repeat<byte>(128, Side * Side * 4).ToArray();
        var images = Build(Sprite.FromPixels("Square", Side, Side, pixels));
        using var batch = new SpriteBatch(screen.Device);
        using var texture = new Texture2D(screen.Device, Side, Side);
        texture.SetData(pixels);

        var ours = new List<Timing>();
        var bare = new List<Timing>();
        for (; ours.Count < Rounds; frame++)
        {
            var own = screen.Time(Move, until: () => true)[0];
            var rival = ShowBare(screen.Device);
            if (frame < WarmUpRounds) continue;
            ours.Add(own with { Milliseconds = own.Milliseconds + (screen.DrawSeconds * 1000) });
            bare.Add(rival);
        }

        var (mine, theirs) = (Timing.MedianOf(ours), Timing.MedianOf(bare));
        var isMet = mine.Milliseconds <= MostOfRival * theirs.Milliseconds;
        yield return new("2,000 moving images, with the driver", $"{mine}", $"1.2 times sprite batch {theirs}", isMet);

        void Move()
        {
            for (var i = 0; i < Count; i++)
            {
                images[i].AnchoredPosition = PositionOf(i);
                images[i].Rotation = frame + i;
            }
        }

        Timing ShowBare(GraphicsDevice device)
        {
            var timing = Timing.Once(() => DrawBare(device, batch, texture));
            device.Present();
            return timing;
        }
    }

    private void DrawBare(GraphicsDevice device, SpriteBatch batch, Texture2D texture)
    {
        device.Clear(Color.Black);
        batch.Begin();
        for (var i = 0; i < Count; i++)
        {
            var position = PositionOf(i) * new Vector2(0.5f, -0.5f) + new Vector2(270, 480);
            var turn = float.DegreesToRadians(-frame - i);
            batch.Draw(texture, position, null, Color.White, turn, new(Side / 2), 0.5f, SpriteEffects.None, 0);
        }
        batch.End();
    }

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
