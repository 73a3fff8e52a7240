namespace Tessaroon.Client.Tests;

public sealed class BoardBlockTests : ClientTest
{
    private static SysModelHotProxy Grid => SysModelHotProxy.Instance;

    [Fact]
    public void The_pieces_find_the_same_swaps_as_the_rules()
    {
        var support = new SupportHotProxy();
        var parent = new SceneObject("Board").Transform;
        var pieces = Enumerable.Range(0, Cells.All).Select(_ => new SceneObject("Piece", parent).Add<MatchItemHotProxy>()).ToList();
        for (var seed = 0; seed < 50; seed++)
        {
            var board = new Board(seed, []);
            board.Lay([Tile.Line, Tile.Line, .. board.ToArray()[2..9], Tile.Line, .. board.ToArray()[10..]]);
            foreach (var (cell, piece) in pieces.Index()) Grid.AddItem((piece, cell, board[cell]));
            foreach (var (from, to) in Enumerable.Range(0, Cells.All).SelectMany(cell => new[] { (cell, cell + 1), (cell, cell + 7) }))
            {
                if (!Cells.AreNeighbours(from, to)) continue;
                var matches = support.CanMove(pieces[from], pieces[to]) || support.CanMove(pieces[to], pieces[from]);
                Assert.Equal(!board.LinesAfterSwap(from, to).IsEmpty, matches);
            }

            Assert.Equal(board.Swaps().Any(), support.IsNoMoreMove() is not null);
        }
    }

    [Fact]
    public void A_fall_slows_down_towards_its_end()
    {
        var piece = new SceneObject("Piece").Add<MatchItemHotProxy>();
        piece.StartMoveAnim(7, 100, 0, 0.5f);
        Host.Step();
        Host.Step(0.25f);
        Assert.Equal(25, piece.Transform.LocalPosition.Y, 0.1f);
        Host.Step(0.3f);
        Assert.Equal((new Vector2(7, 0), false), (piece.Transform.LocalPosition, piece.showMoveAnim));
    }

    [Fact]
    public void An_attack_item_gathers_speed_and_arrives_until_it_is_locked()
    {
        var item = new SceneObject("Item").Add<CommonAttackItemHotProxy>();
        var arrivals = 0;
        item.OnArrived = () => item.Locked = ++arrivals == 2;
        item.PlayMoveAnim(0.02f, 0.03f, endPos: 0.3f);
        Host.StepSeconds(1);
        Assert.Equal(0.05f + 0.08f + 0.1f + 0.12f, item.Transform.WorldPosition.Y, 0.001f);
        Assert.Equal(2, arrivals);
    }
}
