/*
 * Sets up a crowded fight out of bodies, triggers, joints and animators, and keeps it going for as
 * long as physics steps come. Open sets which layers meet and adds the component, whose Wake
 * builds all bodies and keeps them in arrays. Trigger spheres keep each fighter's Seen list up to
 * date between steps; PhysicsStep moves the enemies, lets Look choose targets from those lists,
 * and then fires, throws and pushes by the step number. A bullet that strikes something is fired
 * again at once by its Shot. All random numbers come from one seeded source, so the order in which
 * they are drawn is part of the scene.
 */
namespace Benchmarks;

/// <summary>
/// A fight from engine parts alone: 200 enemies, 9 soldiers and 12 towers run, sense each other through triggers, aim at the nearest to whom
/// the line of fire is free, and shoot; 300 bullets fly, 40 pickups are thrown about and 6 figures fall limp.
/// </summary>
internal sealed class EngineFight : Component, IPhysicsStep
{
    private const int Crate = 0, Enemy = 1, Defender = 2, EnemySight = 3, DefenderSight = 4, Bullet = 5, Pickup = 6, Bone = 7, Ground = 8;
    private const int Enemies = 200, Soldiers = 9, Towers = 12, Bullets = 300, Pickups = 40, Figures = 6;

    /// <summary>
    /// Boxes alone block a view; fighters standing between do not.
    /// </summary>
    private static readonly uint blocksSight = Layers.Mask(Crate);
    private static readonly Vector3 eyes = new(0, 1.4f, 0);
    private static readonly Parameter running = "IsRunning", inFight = "IsInFight", attack = "Attack";

    private readonly Fighter[] enemies = new Fighter[Enemies], defenders = new Fighter[Soldiers + Towers];
    private readonly Body[] bullets = new Body[Bullets], pickups = new Body[Pickups], chests = new Body[Figures];
    private readonly Random dice = new(1);
    private int step;

    /// <summary>
    /// Counts the sight lines tested, blocked ones included; candidates skipped for their distance
    /// are not in it.
    /// </summary>
    public long Rays { get; private set; }
    public long Blows { get; private set; }

    public static EngineFight Open()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Layers.MeetAll();
        // These calls narrow what MeetAll opened and must follow it. A sight meets the other side
        // only, so Seen never holds friends, and every collider it touches belongs to a fighter.
        Layers.MeetOnly(EnemySight, Defender);
        Layers.MeetOnly(DefenderSight, Enemy);
        Layers.MeetOnly(Bullet, Enemy, Crate);
        Layers.MeetOnly(Pickup, Ground, Crate);
        Layers.MeetOnly(Bone, Ground, Crate);
        // Fighters have no gravity and need no floor, so their contacts with the ground are left
        // out.
        Layers.Meet(Enemy, Ground, false);
        Layers.Meet(Defender, Ground, false);
        var battle = new EngineFight();
        Scenes.Active.Add(new Node("Battle") { Components = { battle } });
        return battle;
    }

    protected override void Wake()
    {
        Add(Ground, Vector3.Zero, new LandCollider(new Vector2(-30, -30), new Vector2(30, 30), 1, static (_, _) => 0));
        for (var k = 0; k < 40; k++)
            Add(Crate, new Vector3(-24.5f + 7 * (k % 8), 0.75f, -24 + 12 * (k / 8)), new BoxCollider(2, 1.5f, 2));
        // Each place draws from the dice, so adding or moving a loop here changes all places and
        // choices after it.
        for (var i = 0; i < Enemies; i++)
            enemies[i] = AddFighter(Enemy, EnemySight, 5, Anywhere(25) with { Y = 0 });
        for (var i = 0; i < defenders.Length; i++)
            defenders[i] = AddFighter(Defender, DefenderSight, 8, new Vector3(-15 + 5 * (i % 7), 0, -6 + 4 * (i / 7)));
        // The first nine defenders are the soldiers; indices 9 to 20 are the towers, which nothing
        // may push away.
        for (var i = Soldiers; i < defenders.Length; i++)
            defenders[i].Body.IsKinematic = true;
        foreach (var enemy in enemies)
            enemy.Person.Animator.SetBool(running, true);
        for (var i = 0; i < Bullets; i++)
        {
            // Bullets cover much ground in a step, so they are swept lest they pass through a thin
            // target. They lie still until their first turn to be fired.
            bullets[i] = new Body { IsSwept = true };
            Add(Bullet, Anywhere(20), bullets[i], new SphereCollider(0.08f), new Shot(this));
        }
        for (var i = 0; i < Pickups; i++)
        {
            pickups[i] = new Body { HasGravity = true, Turns = Axes.All, SpinDrag = 1, Drag = 0.2f };
            Add(Pickup, Anywhere(20), pickups[i], i % 2 == 0 ? new SphereCollider(0.15f) : new BoxCollider(0.4f, 0.2f, 0.3f));
        }
        for (var i = 0; i < Figures; i++)
            chests[i] = AddFigure(Anywhere(20));
    }

    public void PhysicsStep()
    {
        step++;
        foreach (var enemy in enemies)
        {
            var way = defenders[enemy.Goal].Body.Position - enemy.Body.Position;
            // Within 3 m another defender is chosen, perhaps the same one. The way already worked
            // out still serves for this step. Goals start at 0, so at first all enemies make for
            // the same defender.
            if (way.LengthSquared() < 9)
                enemy.Goal = dice.Next(defenders.Length);
            // Adds 1.3 m/s towards the goal, or less within the last metre: at 0.5 m it adds 0.65.
            // The body's strong drag eats this up again and so limits the speed.
            enemy.Body.AddVelocity(way * (1.3f / MathF.Max(1, way.Length())));
            // Turns the figure's +Z towards its way: a way along +X gives 90 degrees.
            enemy.Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(way.X, way.Z));
        }
        Look(enemies);
        Look(defenders);
        // Six bullets are fired in each step, and a bullet's turn comes every 50 steps. Step 53
        // takes 3, 53, 103, 153, 203 and 253, all odd and so all from defenders.
        for (var i = step % 50; i < Bullets; i += 50)
            Shoot(bullets[i], i % 2 == 0 ? enemies[i % Enemies] : defenders[i % defenders.Length]);
        // Throws on every fourth step and adds nothing on the others, but draws two numbers each
        // time: step 44 throws pickup 4.
        pickups[step % Pickups].AddVelocity(new Vector3(dice.NextSingle() - 0.5f, 1, dice.NextSingle() - 0.5f) * (step % 4 == 0 ? 4 : 0));
        // Pushes one chest every 100 steps and leaves its joints to drag the limbs along: step 100
        // takes chest 1, step 600 chest 0.
        if (step % 100 == 0)
            chests[step / 100 % Figures].AddVelocity(new Vector3(5, 20, 3));
    }

    /// <summary>The chest turns to the nearest to whom nothing stands between. Whoever is farther than one already found needs no ray.</summary>
    private void Look(Fighter[] fighters)
    {
        foreach (var fighter in fighters)
        {
            var eye = fighter.Body.Position + eyes;
            var (aim, nearest) = (Vector3.Zero, float.MaxValue);
            foreach (var other in fighter.Seen)
            {
                var way = other.Body.Position + eyes - eye;
                // Only a free line shortens the distance, so a hidden enemy close by does not rule
                // out a visible one behind. With free ones at 4, 6 and 3 m, in that order, two
                // rays are cast.
                if (way.LengthSquared() >= nearest)
                    continue;
                Rays++;
                if (Physics.IsFree(eye, eye + way, blocksSight))
                    (aim, nearest) = (way, way.LengthSquared());
            }
            fighter.Person.Animator.SetBool(inFight, nearest < float.MaxValue);
            // The spine turns its own -X towards the target, unlike the body, which turns +Z;
            // hence the other order of arguments. With nobody in view it is left to the animator.
            if (nearest < float.MaxValue)
                fighter.Person.Spine.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(aim.Z, -aim.X));
        }
    }

    private void Shoot(Body bullet, Fighter from)
    {
        from.Person.Animator.SetTrigger(attack);
        // The same body is used again: it is put at the muzzle and given a new velocity of 30 m/s
        // in a random level direction, whatever the shooter aims at.
        bullet.Position = from.Person.Muzzle.Position;
        var angle = dice.NextSingle() * MathF.Tau;
        bullet.Velocity = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * 30;
    }

    private Vector3 Anywhere(float reach) => new((dice.NextSingle() * 2 - 1) * reach, 1, (dice.NextSingle() * 2 - 1) * reach);

    private static Fighter AddFighter(int layer, int sightLayer, float sight, Vector3 place)
    {
        var fighter = new Fighter { Body = new Body { Drag = 15.3f }, Person = new ArmedPerson(Foes.Riflemen.Figure) };
        var node = Add(layer, place, fighter.Body, new CapsuleCollider(0.35f, 1.8f), fighter);
        node.Children.Add(fighter.Person.Model);
        // The sight sits on a child node because it needs a layer of its own; the fighter's
        // capsule stays on the parent, where others find it.
        node.Children.Add(new Node("Sight") { Layer = sightLayer, Components = { new SphereCollider(sight) { IsTrigger = true }, new Sight(fighter) } });
        return fighter;
    }

    /// <summary>Returns the chest.</summary>
    private static Body AddFigure(Vector3 place)
    {
        // Joint positions are given in the figure's space, like the limbs, and made relative to
        // the limb here: a limb at height 1.65 with its joint at 1.5 gets -0.15. What it hangs on
        // must have been made before.
        Body Limb(float x, float y, float length, Body? to = null, float jointX = 0, float jointY = 0, float mostDegrees = 0)
        {
            var limb = new Body { HasGravity = true, Turns = Axes.All, SpinDrag = 4, Drag = 0.2f };
            var node = Add(Bone, place + new Vector3(x, y, 0), limb, new CapsuleCollider(0.08f, length) { Centre = default });
            if (to is not null)
                node.Components.Add(new BodyJoint(to) { Place = new Vector3(jointX - x, jointY - y, 0), MostDegrees = mostDegrees });
            return limb;
        }
        var chest = Limb(0, 1.2f, 0.6f);
        Limb(0, 1.65f, 0.25f, chest, 0, 1.5f, 40);
        // Each side gets one limb at the chest and a chain of two below it, so a figure has eight
        // bodies.
        foreach (var side in (float[])[-0.15f, 0.15f])
        {
            Limb(side * 1.5f, 1.2f, 0.5f, chest, side * 1.5f, 1.45f, 90);
            var thigh = Limb(side, 0.7f, 0.45f, chest, side, 0.9f, 70);
            Limb(side, 0.25f, 0.45f, thigh, side, 0.48f, 70);
        }
        return chest;
    }

    private static Node Add(int layer, Vector3 place, params ReadOnlySpan<Component> components)
    {
        var node = new Node { Layer = layer, Position = place };
        node.Components.Add(components);
        Scenes.Active.Add(node);
        return node;
    }

    private sealed class Fighter : Component
    {
        public required Body Body { get; init; }
        public required ArmedPerson Person { get; init; }
        /// <summary>
        /// Room for the larger side from the start, so the list does not grow, and allocate, in the
        /// middle of a measurement.
        /// </summary>
        public List<Fighter> Seen { get; } = new(Enemies);
        public int Goal { get; set; }
    }

    /// <summary>
    /// Needs the Fighter on the same node as the collider that comes in, which is how AddFighter
    /// builds it.
    /// </summary>
    private sealed class Sight(Fighter fighter) : Component, ITouched
    {
        public void Entered(Collider own, Collider other) => fighter.Seen.Add(other.Get<Fighter>()!);
        public void Left(Collider own, Collider other) => fighter.Seen.Remove(other.Get<Fighter>()!);
    }

    private sealed class Shot(EngineFight battle) : Component, ICollided
    {
        public void Struck(in Collision collision)
        {
            battle.Blows++;
            // Fires from inside the contact callback, so the bullet does not wait for its turn;
            // the step number picks the defender.
            battle.Shoot(Node.Need<Body>(), battle.defenders[battle.step % battle.defenders.Length]);
        }
    }
}
