-- Mistakes of a built game, and what to do about each until the next version. To mend one, copy an entry,
-- set `on` to true and start the game. With none on, nothing in the game changes.

local list = {
    {
        on = false,
        why = "The example: a wrong text, in the wrong place",
        module = "module_home",                         -- when this screen appears,
        thing = "monthlyCard", part = "button/label",   -- look for this thing, and for that part of it
        component = "Label",
        set = { Text = "Monthly card", LocalPosition = { X = 0, Y = -44, Z = -1 } },
    },
    {
        on = false,
        why = "The example: a button that leads into a broken screen",
        module = "module_home",
        thing = "Prayer",
        set = { Active = false },
    },
    {
        on = false,
        why = "The example: tell the players what is wrong",
        module = "module_home",
        notice = "The arena is closed until noon. Your stamina will be given back.",
    },
}

local mends = {}

local function show(notice)
    LuaManager.LuaSendNotification("showConfirmation", LuaUtils.CallCsharp("ConfirmationVO", {
        description = notice, DescPivot = "Center", buttonFlag = 1, okKey = DataStr.getString("common.ok"),
    }))
end

local function apply(mend)
    if mend.notice then
        show(mend.notice)
        mend.on = false
        return
    end

    local thing = World.Find(mend.thing)
    if thing and mend.part then
        thing = thing:Find(mend.part)
    end
    if thing and mend.component then
        thing = thing:Get(mend.component)
    end
    for name, value in pairs(thing and mend.set or {}) do
        thing[name] = value
    end
end

mends.list = list

-- Listens only if there is something to do.
function mends.begin()
    for _, mend in ipairs(list) do
        if mend.on then
            LuaManager.RegisterLuaMediator({ "moduleSwitched" })
            return
        end
    end
end

function mends.hear(name, body)
    for _, mend in ipairs(list) do
        if mend.on and name == "moduleSwitched" and body == mend.module then
            -- The screen sets its own texts first.
            FPSDisplay.SetTimeout(1, function() apply(mend) end)
        end
    end
end

return mends
