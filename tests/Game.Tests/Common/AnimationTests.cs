namespace Game.Tests;

public class AnimationTests
{
    private readonly List<string> heard = [];

    public AnimationTests() => App.Reset(new AppOptions { Seed = 1 });

    private static ScaleAnimation Scale(float seconds, params Component[] others)
    {
        var animation = new ScaleAnimation { showUiAnimationInfo = new(seconds, 0), hideUiAnimationInfo = new(seconds, 0) };
        var node = new Node { Rect = new Rect(), Components = { animation } };
        node.Components.Add(others);
        Scenes.Active.Add(node);
        return animation;
    }

    [Fact]
    public void AHideCutsOffTheShowAndItsCallback()
    {
        var animation = Scale(1);
        animation.Show(callback: () => heard.Add("shown"));
        Field.Run(0.5f);
        Assert.True(animation.IsShow);
        animation.Hide(callback: () => heard.Add("hidden"));
        Assert.False(animation.IsShow);
        Field.Run(1.1f);
        Assert.Equal(["hidden"], heard);
        Assert.Equal(0, animation.Node.LocalScale.X);
    }

    [Fact]
    public void PlayShowsThenHidesAndCanBeStoppedInBetween()
    {
        var animation = Scale(0.4f);
        animation.Play();
        Field.Run(0.5f);
        Assert.False(animation.IsShow);
        Assert.InRange(animation.Node.LocalScale.X, 0.5f, 0.99f);
        animation.Stop();
        Field.Run(1);
        Assert.InRange(animation.Node.LocalScale.X, 0.5f, 0.99f);
    }

    [Fact]
    public void TheSlowestOfSeveralCallsBack()
    {
        var slow = Scale(0.6f);
        BaseAnimation[] all = [Scale(0.2f), slow, Scale(0.3f)];
        all.Show(callback: () => heard.Add($"shown {slow.Node.LocalScale.X}"));
        Field.Run(0.7f);
        Assert.Equal(["shown 1"], heard);
        Assert.Equal(0.6f, all.Hide());
        Assert.Equal(0, all.Hide(isImmediately: true, () => heard.Add("hidden")));
        Assert.Equal(0, Array.Empty<BaseAnimation>().Hide(callback: () => heard.Add("none")));
        Assert.Equal(["shown 1", "hidden", "none"], heard);
    }

    [Fact]
    public void WhatTakesNoPartIgnoresTheRequestWithItsCallback()
    {
        var animation = Scale(0);
        animation.useShow = false;
        animation.Show(isImmediately: true, () => heard.Add("shown"));
        Field.Run(0.1f);
        Assert.False(animation.IsShow);
        Assert.Empty(heard);
    }

    [Fact]
    public void AFadedGraphicIsSwitchedOffAndOnAgain()
    {
        var image = new Image { Colour = new Colour(1, 0, 0, 0.5f) };
        var fade = new FadeAnimation();
        Scenes.Active.Add(new Node { Components = { image, fade } });
        fade.Hide();
        Field.Run(0.3f);
        Assert.False(image.IsOn);
        Assert.Equal(new Colour(1, 0, 0, 0), image.Colour);
        fade.Show();
        Assert.True(image.IsOn);
        Field.Run(0.3f);
        Assert.Equal(new Colour(1, 0, 0), image.Colour);
    }

    [Fact]
    public void AMoveComesInFromItsOffsetOrGoesOutToIt()
    {
        var comesIn = new LocalMoveAnimation { offset = new Vector2(0, -50), setInBegin = true };
        var goesOut = new LocalMoveAnimation { offset = new Vector2(0, -50), isEndOffset = true };
        Scenes.Active.Add(new Node { Rect = new Rect(10, 10) { Y = 100 }, Components = { comesIn } });
        Scenes.Active.Add(new Node { Rect = new Rect(10, 10) { Y = 100 }, Components = { goesOut } });
        Assert.Equal((50, 100), (comesIn.Node.Rect.Y, goesOut.Node.Rect.Y));
        comesIn.RewriteOffset(new Vector2(0, 20));
        Assert.Equal(120, comesIn.Node.Rect.Y);
        comesIn.Show(isImmediately: true);
        goesOut.Show(isImmediately: true);
        Assert.Equal((100, 50), (comesIn.Node.Rect.Y, goesOut.Node.Rect.Y));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALoopRunsWhileItsNodeIsShown(bool shouldUseCachedTween)
    {
        var loop = new LoopLocalMoveUiAnimation
        {
            offset = Vector2.UnitX, shouldUseCachedTween = shouldUseCachedTween, beginOnStart = false, animationInfo = new(0.1f, 0),
        };
        var animation = Scale(0, loop);
        Field.Run(0.2f);
        for (var i = 0; i < 2; i++)
        {
            var before = loop.Node.Rect.X;
            animation.Show(isImmediately: true);
            Field.Run(0.5f);
            Assert.InRange(loop.Node.Rect.X - before, 3.5f, 5.1f); // each cycle carries it on
            animation.Hide(isImmediately: true);
            Assert.True(loop.IsAnimationStopped);
        }
    }
}
