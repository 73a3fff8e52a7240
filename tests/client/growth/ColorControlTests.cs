namespace Tessaroon.Client.Tests;

public sealed class ColorControlTests : PopUpTest
{
    [Fact]
    public void A_flash_whitens_its_picture_cannot_be_skipped_while_white_and_goes_on_once()
    {
        var picture = new SceneObject("Picture").Add<Image>();
        var clips = picture.SceneObject.Add<ClipPlayer>();
        var control = picture.SceneObject.Add<ArtifactColorControl>();
        control.anim = clips;
        control.Image_Icon = picture;
        var fading = new ClipTrack { Field = "ArtifactColorControl.ColorFillPhase", Keys = "0: 1, 0.5: 1, 1: 0" };
        clips.Clips = [new() { Name = "Flash", Tracks = [fading] }];
        var continued = 0;

        control.PlayAnimation("Flash", () => continued++);
        Host.StepSeconds(0.2f);
        control.JumpAnim();
        Assert.Equal((Material.White, 0), (picture.Material, continued));

        Host.StepSeconds(1.5f);
        Assert.Equal((Material.Flash(0), 1), (picture.Material, continued));
    }
}
